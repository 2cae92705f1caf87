/** Shows a web page above the app. Call it straight from the press, or a browser may refuse. */
export type OpenInAppBrowser = (address: string) => Promise<void>;
