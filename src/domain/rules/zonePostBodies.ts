import { hasKeys } from './hasKeys';

/** The older form of a zone to be created: it brings its own area. */
export function isZonePostBodyDeprecated(body: object): body is { area: unknown } {
  return hasKeys(body, 'area');
}

/** The current form: it names a stored area. */
export function isZonePostBody(body: object): body is { zoneAreaId: unknown } {
  return hasKeys(body, 'zoneAreaId');
}
