/** A page of the web games, filling the view that it lies in. */
export type GameWebViewProps = {
  address: string;
  /** Runs in the page before its own scripts, on each load. */
  scriptBeforeLoad: string;
  /** What the page sends with `window.ReactNativeWebView.postMessage`. */
  onMessage(text: string): void;
  /** Asked before the page leads to another address; false keeps it where it is. */
  shouldNavigate(request: { url: string; isTopFrame: boolean }): boolean;
  onLoad(): void;
  /** The page didn't come, or came with an error status. */
  onError(): void;
};
