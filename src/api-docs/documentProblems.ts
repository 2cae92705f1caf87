import type { ApiDocument, Method, Operation, PathItem } from './documentTypes';

const METHODS: Method[] = ['get', 'post', 'put', 'patch', 'delete'];

/** The methods that the first word of an operation's id stands for. */
const METHODS_OF: Record<string, Method[]> = {
  LIST: ['get'],
  GET: ['get'],
  POST: ['post'],
  PUT: ['put'],
  PATCH: ['patch'],
  DELETE: ['delete'],
  IMPORT: ['post'],
  AUTH: ['get', 'post'],
  AUTH2: ['post'],
};

export interface PlacedOperation extends Operation {
  path: string;
  method: Method;
}

/** The operations in the order in which the document lists them. */
export const operationsOf = ({ paths }: ApiDocument): PlacedOperation[] =>
  Object.entries(paths).flatMap(([path, item]) =>
    Object.keys(item)
      .filter((key): key is Method => (METHODS as string[]).includes(key))
      .map((method) => ({ path, method, ...item[method]! })),
  );

/** What would stop a reader of the document: one sentence each. */
export function documentProblems(document: ApiDocument): string[] {
  const operations = operationsOf(document);
  const ids = operations.map(({ operationId }) => operationId);
  return [
    ...ids.filter((id, at) => ids.indexOf(id) !== at).map((id) => `${id} is there twice`),
    ...operations.flatMap((operation) => operationProblems(document, operation)),
    ...treeProblems(document, document, ''),
  ];
}

function operationProblems(document: ApiDocument, operation: PlacedOperation): string[] {
  const { path, method, operationId, security = [] } = operation;
  const item: PathItem = document.paths[path]!;
  const declared = [...(item.parameters ?? []), ...(operation.parameters ?? [])].flatMap(
    (parameter) => ('in' in parameter && parameter.in === 'path' ? [parameter.name] : []),
  );
  const inPath = [...path.matchAll(/\{(\w+)\}/g)].map(([, name]) => name!);
  const schemes = Object.keys(document.components.securitySchemes ?? {});
  return [
    ...(METHODS_OF[operationId.split('-')[0]!]?.includes(method)
      ? []
      : [`${operationId} is a ${method}`]),
    ...(inPath.sort().join() === declared.sort().join()
      ? []
      : [`${operationId} declares other parameters than ${path} has`]),
    ...security
      .flatMap((requirement) => Object.keys(requirement))
      .filter((scheme) => !schemes.includes(scheme))
      .map((scheme) => `${operationId} asks for the unknown ${scheme}`),
  ];
}

function treeProblems(document: ApiDocument, node: unknown, place: string): string[] {
  if (typeof node !== 'object' || node === null) {
    return node === undefined ? [`${place} is undefined`] : [];
  }
  const { $ref, properties, required } = node as Record<string, unknown>;
  const problems: string[] = [];
  if (typeof $ref === 'string' && resolve(document, $ref) === undefined) {
    problems.push(`${place} refers to the missing ${$ref}`);
  }
  if (Array.isArray(required) && typeof properties === 'object' && properties) {
    const unknown = required.filter((name) => !(name in properties));
    if (unknown.length > 0) problems.push(`${place} requires the undefined ${unknown.join()}`);
  }
  return problems.concat(
    ...Object.entries(node).map(([key, child]) => treeProblems(document, child, `${place}/${key}`)),
  );
}

/** Follows a reference such as `#/components/schemas/Error`. */
export const resolve = (document: ApiDocument, reference: string): unknown =>
  reference
    .split('/')
    .slice(1)
    .reduce<unknown>((node, key) => (node as Record<string, unknown> | undefined)?.[key], document);
