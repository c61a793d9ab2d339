/** Browsers make no copies of chosen files. */
export const dropPickedFiles: (uris: string[]) => void = () => {};

export const dropAllPickedFiles = () => {};
