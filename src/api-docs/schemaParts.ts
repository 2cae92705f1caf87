import type {
  Parameter,
  Properties,
  Reference,
  RequestBody,
  Response,
  Schema,
} from './documentTypes';

export const string: Schema = { type: 'string' };
export const number: Schema = { type: 'number' };
export const integer: Schema = { type: 'integer' };
export const boolean: Schema = { type: 'boolean' };
export const uuid: Schema = { type: 'string', format: 'uuid' };

export const nullable = (schema: Schema): Schema => ({ ...schema, nullable: true });

export const described = (schema: Schema, description: string): Schema => ({
  ...schema,
  description,
});

export const oneOf = (...values: string[]): Schema => ({ type: 'string', enum: values });

export const arrayOf = (items: Schema): Schema => ({ type: 'array', items });

export const schemaNamed = (name: string): Schema => ({ $ref: `#/components/schemas/${name}` });

/** Accepts further properties. Without a list, the schema has no `required` at all. */
export const object = (properties: Properties, required?: readonly string[]): Schema => ({
  type: 'object',
  properties,
  ...(required && { required }),
});

/** Accepts no properties but its own. */
export const closedObject = (properties: Properties, required?: readonly string[]): Schema => ({
  type: 'object',
  additionalProperties: false,
  properties,
  ...(required && { required }),
});

/** The `required` list of a schema that requires nearly all of its many fields. */
export const allBut = <Fields extends Properties>(
  fields: Fields,
  ...optional: (keyof Fields & string)[]
): string[] => Object.keys(fields).filter((name) => !optional.includes(name));

export const jsonBody = (schema: Schema): RequestBody => ({
  content: { 'application/json': { schema } },
});

export const reply = (schema: Schema, description = ''): Response => ({
  description,
  content: { 'application/json': { schema } },
});

export const emptyReply = (description = ''): Response => ({ description });

export const parameterNamed = (name: string): Reference => ({
  $ref: `#/components/parameters/${name}`,
});

/** A parameter of the query. What it says beyond name and schema differs, `required` too. */
export const query = (
  name: string,
  schema: Schema,
  more: Omit<Partial<Parameter>, 'name' | 'in' | 'schema'> = {},
): Parameter => ({ name, in: 'query', ...more, schema });

/** How the query writes a list. */
export const commaSeparated = { style: 'form', explode: false } as const;

export const pathParameter = (name: string, schema: Schema, description?: string): Parameter => ({
  name,
  in: 'path',
  ...(description !== undefined && { description }),
  required: true,
  schema,
});

/** A record whose fields its description leaves open. */
export const record = (title: string): Schema => ({
  title,
  type: 'object',
  additionalProperties: true,
});
