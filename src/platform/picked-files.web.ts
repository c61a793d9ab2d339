/** A browser hands over the files themselves, and forgets them with the page. */
export const dropPickedFiles: (uris: string[]) => void = () => {};

export const dropAllPickedFiles = () => {};
