interface Wish {
  /** Throws unless the server says that it is done. */
  send: () => Promise<unknown>;
  /** Looks on the server whether it is so, whoever has made it so. */
  isDone: () => Promise<boolean>;
}

/**
 * For what is so or not: a confirmation, an answer, a deletion. Where the server does not say yes, it may be so all the
 * same: its answer was lost, or somebody else was faster.
 */
export async function makeSure({ send, isDone }: Wish): Promise<void> {
  try {
    await send();
  } catch (error) {
    if (!(await isDone().catch(() => false))) throw error;
  }
}
