/** For the list of routes: a screen that is opened without parameters. */
export type NoParams = Record<string, never> | undefined;
