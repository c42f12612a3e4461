/**
 * Opens a web page, or writes to an e-mail address or calls a number, in the app that does this on the phone.
 * False when the address isn't one of these or nothing can open it.
 */
export type OpenAddress = (address: string | null | undefined) => Promise<boolean>;

/** Opens a web page over the app, so that the student comes back with one press. False when it can't. */
export type OpenInAppBrowser = (address: string | null | undefined) => Promise<boolean>;

/** The system's own page with the permissions of this app. */
export type OpenAppSettings = () => Promise<void>;
