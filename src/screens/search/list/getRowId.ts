/** By which a text field names the row that the arrow keys have reached. */
export const getRowId = (index: number, idPrefix = 'asl') => `${idPrefix}-listitem-${index}`;
