/** Calendar dates as texts: 2024-03-09. */
export const dateFormat = 'YYYY-MM-DD';
/** Times of day as texts: 07:05. */
export const timeFormat = 'HH:mm';
