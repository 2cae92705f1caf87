/** What a button at the screen's lower edge keeps free below it. */
export const getButtonPadding = ({ bottom }: { bottom: number }): number => Math.max(16, bottom);
