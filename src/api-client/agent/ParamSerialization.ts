export class ParamSerialization {
  /** Each key in brackets behind the prefix: filter[status]. Nested values stay as they are. */
  static deepenObject(record: object, prefix: string): Record<string, unknown> {
    return Object.fromEntries(
      Object.entries(record).map(([key, value]) => [`${prefix}[${key}]`, value]),
    );
  }
}
