/** What a rider did with a note, whether or not they saved it. */
export function getNoteAction(before: string | null, after: string | null) {
  if ((before ?? '') === (after ?? '')) return 'View';
  if (!before) return 'Add';
  return after ? 'Edit' : 'Remove';
}
