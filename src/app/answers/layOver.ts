/**
 * The answer over the record that is held: what it lacks stays as it was. Whoever is somebody else
 * takes nothing over.
 */
export const layOver = <T extends { id: string }>(held: T | null, answer: T): T =>
  held?.id === answer.id ? { ...held, ...answer } : answer;
