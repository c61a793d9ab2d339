/** What the user can do something about: its message is for them. */
export class MendableError extends Error {}
