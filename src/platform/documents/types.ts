export interface RemoteDocument {
  url: string;
  headers: Record<string, string>;
  /** With its ending; a document of the same name is replaced once the new one is there whole. */
  fileName: string;
}

/** Downloads a PDF file, keeps it, and shows it as the system does. Rejects when any of that fails. */
export type OpenRemoteDocument = (document: RemoteDocument) => Promise<void>;

/** Deletes every document that was kept. */
export type DropDocuments = () => Promise<void>;
