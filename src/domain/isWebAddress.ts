/** Whether a link may be opened: others could run code or reach into the phone. */
export const isWebAddress = (link: string): boolean => /^https?:\/\/[^/]/i.test(link);
