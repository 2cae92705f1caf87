/** In bytes: the decimal one. */
export const MEGABYTE = 1_000_000;

export const ACCEPTED_FILE_UPLOAD_MIME_TYPES = [
  'application/pdf',
  'text/csv',
  'image/jpeg',
  'image/png',
  'application/vnd.ms-excel',
  'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
];

/**
 * Leaves out the CSV and Excel types of the full list.
 */
export const ACCEPTED_FILE_UPLOAD_MIME_TYPES_FOR_RIDERS_DRIVERS = [
  'application/pdf',
  'image/jpeg',
  'image/png',
];

/**
 * Keep in step with the MIME types above: JPEG has two extensions, so six types make seven
 * entries.
 */
export const ACCEPTED_FILE_EXTENSION_TYPES = [
  '.pdf',
  '.csv',
  '.jpg',
  '.jpeg',
  '.png',
  '.xls',
  '.xlsx',
];

export const ACCEPTED_FILE_EXTENSION_TYPES_FOR_RIDERS_DRIVERS = ['.pdf', '.jpg', '.jpeg', '.png'];
