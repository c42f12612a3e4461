/** Shows a sign-in page until it leads to an address that begins with `returnAddress`, and answers that address. */
export type OpenAuthSession = (
  address: string,
  returnAddress: string,
) => Promise<{ type: 'success'; url: string } | { type: 'cancel' }>;

/** Where a sign-in page sends the student back to: the app's own address scheme, or a page of the browser's. */
export type GetReturnAddress = (scheme: string) => string;
