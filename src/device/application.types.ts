export interface InstalledApplication {
  id: string | null;
  version: string | null;
  build: string | null;
}
