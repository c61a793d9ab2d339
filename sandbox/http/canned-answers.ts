import { fitsPath } from './paths';

interface CannedAnswer {
  method: string | null;
  path: string;
  times: number;
  delay_ms: number;
  /**
   * The answer to send. "drop" closes the connection without one; null handles the request normally after the delay.
   */
  reply: { status: number; body: unknown } | 'drop' | null;
}

/** Answers that tests have prepared for the next requests whose method and path match. */
export class CannedAnswers {
  #waiting: CannedAnswer[] = [];

  get count(): number {
    return this.#waiting.length;
  }

  add(answer: CannedAnswer): void {
    this.#waiting.push({ ...answer });
  }

  clear(): void {
    this.#waiting = [];
  }

  take(method: string, path: string): CannedAnswer | undefined {
    const answer = this.#waiting.find(
      (candidate) =>
        (candidate.method === null || candidate.method === method) && fitsPath(candidate.path, path),
    );
    if (answer) {
      answer.times -= 1;
      if (answer.times === 0) this.#waiting = this.#waiting.filter((candidate) => candidate !== answer);
    }
    return answer;
  }
}
