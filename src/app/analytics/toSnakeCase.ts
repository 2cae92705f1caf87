/** `organizationId` becomes `organization_id`; a text that is no identifier stays as it is. */
export const toSnakeCase = (name: string): string =>
  /^\w+$/.test(name) ? name.replace(/([a-z\d])([A-Z])/g, '$1_$2').toLowerCase() : name;
