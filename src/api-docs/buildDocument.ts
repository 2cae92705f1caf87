import type { ApiDocument } from './documentTypes';

/**
 * A document as a tree of its own. The parts that it is made of are shared with others, and some tools
 * put what a reference leads to in its place.
 */
export const buildDocument = (parts: ApiDocument): ApiDocument => JSON.parse(JSON.stringify(parts));
