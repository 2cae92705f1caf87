// What the descriptions of the platform's APIs use of OpenAPI 3.0.

export interface ApiDocument {
  readonly openapi: string;
  readonly info: {
    readonly title: string;
    readonly version: string;
    readonly description?: string;
  };
  readonly servers: readonly Server[];
  readonly paths: Readonly<Record<string, PathItem>>;
  readonly components: Components;
  readonly tags?: readonly { readonly name: string; readonly description?: string }[];
}

export interface Server {
  readonly url: string;
  readonly description: string;
}

export type Method = 'get' | 'post' | 'put' | 'patch' | 'delete';

export type PathItem = { readonly [method in Method]?: Operation } & {
  readonly parameters?: readonly Parameter[];
  readonly 'x-internal'?: boolean;
};

export interface Operation {
  readonly operationId: string;
  readonly summary: string;
  readonly tags?: readonly string[];
  readonly description?: string;
  readonly parameters?: readonly (Parameter | Reference)[];
  readonly requestBody?: RequestBody | Reference;
  /** The status codes, and `default` for every error. */
  readonly responses: Readonly<Record<string, Response | Reference>>;
  readonly 'x-internal'?: boolean;
  /** One operation spells the key so, and its readers know it so. */
  readonly 'x-interanl'?: boolean;
  readonly security?: Security;
}

/** The schemes, with the scopes they need. Any one of the entries is enough. */
export type Security = readonly Readonly<Record<string, readonly string[]>>[];

export interface Reference {
  readonly $ref: string;
}

export interface Parameter {
  readonly name: string;
  readonly in: 'query' | 'path' | 'header';
  readonly description?: string;
  readonly required?: boolean;
  readonly style?: 'form' | 'deepObject' | 'pipeDelimited';
  readonly explode?: boolean;
  readonly allowEmptyValue?: boolean;
  readonly allowReserved?: boolean;
  readonly schema: Schema;
}

export type Content = Readonly<
  Record<string, { readonly schema: Schema; readonly examples?: Readonly<Record<string, unknown>> }>
>;

export interface RequestBody {
  readonly description?: string;
  readonly required?: boolean;
  readonly content: Content;
}

export interface Response {
  readonly description: string;
  readonly headers?: Readonly<Record<string, unknown>>;
  readonly content?: Content;
}

export interface Schema {
  readonly $ref?: string;
  readonly title?: string;
  readonly type?: 'string' | 'number' | 'integer' | 'boolean' | 'object' | 'array';
  readonly format?: 'uuid' | 'date' | 'uri' | 'binary';
  readonly description?: string;
  readonly nullable?: boolean;
  readonly enum?: readonly (string | number | null)[];
  readonly default?: unknown;
  readonly example?: unknown;
  readonly pattern?: string;
  readonly minimum?: number;
  readonly maximum?: number;
  readonly minLength?: number;
  readonly maxLength?: number;
  readonly minItems?: number;
  readonly maxItems?: number;
  readonly uniqueItems?: boolean;
  readonly items?: Schema;
  readonly additionalProperties?: boolean;
  readonly properties?: Properties;
  readonly required?: readonly string[];
  readonly allOf?: readonly Schema[];
  readonly oneOf?: readonly Schema[];
  readonly anyOf?: readonly Schema[];
  readonly 'x-internal'?: boolean;
}

export type Properties = Readonly<Record<string, Schema>>;

export interface Components {
  readonly schemas: Properties;
  readonly parameters?: Readonly<Record<string, Parameter>>;
  readonly responses?: Readonly<Record<string, Response>>;
  readonly requestBodies?: Readonly<Record<string, RequestBody>>;
  readonly securitySchemes?: Readonly<Record<string, unknown>>;
}
