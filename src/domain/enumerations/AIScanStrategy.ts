/** The engine that reads a document. */
export const AIScanStrategy = {
  VertexAI: 'vertexAI',
  DocumentAI: 'documentAI',
} as const;
export type AIScanStrategy = (typeof AIScanStrategy)[keyof typeof AIScanStrategy];
