/** Addresses begin with what matters, save in Japan, where the country comes first. */
export function shortenAddress(address: string): string {
  const parts = address.split(',');
  const [first = ''] = parts;
  return first.trim().toLowerCase() === 'japan' ? (parts.at(-1) ?? '') : first;
}
