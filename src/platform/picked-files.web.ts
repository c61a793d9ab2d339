/** Browsers do not end a page while its file input is open. */
export const findCameraPhoto: (since: number) => string | undefined = () => undefined;

/** Browsers make no copies of chosen files. */
export const dropPickedFiles: (uris: string[]) => void = () => {};

export const dropAllPickedFiles = () => {};
