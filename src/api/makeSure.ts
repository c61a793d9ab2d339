interface Change {
  /** Throws unless the server confirms the change. */
  send: () => Promise<unknown>;
  /** Asks the server whether the change is done, no matter who made it. */
  isDone: () => Promise<boolean>;
}

/**
 * Sends a change that is either done or not: a confirmation, an answer, a deletion. A failed request is no error if the
 * change is done all the same, because only the answer was lost or somebody else was faster.
 */
export async function makeSure({ send, isDone }: Change): Promise<void> {
  try {
    await send();
  } catch (error) {
    if (!(await isDone().catch(() => false))) throw error;
  }
}
