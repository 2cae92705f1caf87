export type UploadedFile = { id: string; name: string; size: number; format: string };
