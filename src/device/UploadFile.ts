/**
 * A picked document or taken photo, as an upload's form takes it: the browser's own kind of file, or on the
 * phone a reference from which the phone itself reads when it sends.
 */
export type UploadFile = File | { uri: string; name: string; type: string };
