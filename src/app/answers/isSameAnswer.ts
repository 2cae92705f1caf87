/** Whether two records, as the platform sends them, say the same. */
export function isSameAnswer(one: unknown, other: unknown): boolean {
  if (one === other) return true;
  if (typeof one !== 'object' || typeof other !== 'object' || !one || !other) return false;
  if (Array.isArray(one)) {
    return (
      Array.isArray(other) &&
      one.length === other.length &&
      one.every((item, at) => isSameAnswer(item, other[at]))
    );
  }
  const members = Object.entries(one);
  return (
    !Array.isArray(other) &&
    members.length === Object.keys(other).length &&
    members.every(
      ([key, value]) =>
        Object.hasOwn(other, key) && isSameAnswer(value, (other as Record<string, unknown>)[key]),
    )
  );
}
