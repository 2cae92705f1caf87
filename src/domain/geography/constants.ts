/** In metres. */
export const METER = 1;
export const KILOMETER = 1000;
export const MILE = 1609.344;

/** The spatial reference of every geometry: longitude and latitude on WGS 84. */
export const GEOMETRY_SRID = 4326;
