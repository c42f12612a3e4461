import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { fetchWithin } from './fetchWithin';
import type { GameWebViewProps } from './GameWebView.types';

type GameWindow = Window & { eval(script: string): unknown; ReactNativeWebView?: { postMessage(text: string): void } };

const fetchPage = fetchWithin(30_000);

/**
 * The game lies in a frame. A page of this same server gets the script before its own run, and its links are asked
 * about; a browser allows neither for a page of another server.
 */
export function GameWebView(props: GameWebViewProps) {
  const { address } = props;
  const [isFound, setFound] = useState(false);
  const frame = useRef<HTMLIFrameElement>(null);
  const latest = useRef(props);
  useEffect(() => {
    latest.current = props;
  });

  // a frame tells nothing of a page that doesn't come, so the page is asked for first
  useEffect(() => {
    let isCurrent = true;
    const isOwn = new URL(address, location.href).origin === location.origin;
    fetchPage(address, { mode: isOwn ? 'same-origin' : 'no-cors' })
      .then((response) => response.ok || response.type === 'opaque')
      .catch(() => false)
      .then((found) => {
        if (!isCurrent) return;
        setFound(found);
        if (!found) latest.current.onError();
      });
    return () => {
      isCurrent = false;
    };
  }, [address]);

  // between the frame's appearance and its page's arrival: a page of the same server keeps the frame's window
  useLayoutEffect(() => {
    const page = isFound ? (frame.current?.contentWindow as GameWindow | null) : null;
    if (!page) return;
    page.ReactNativeWebView = { postMessage: (text) => latest.current.onMessage(text) };
    page.eval(latest.current.scriptBeforeLoad);
  }, [isFound]);

  const watchLinks = () => {
    try {
      frame.current?.contentDocument?.addEventListener('click', (event) => {
        const link = (event.target as Element).closest?.('a[href]') as HTMLAnchorElement | null | undefined;
        if (link && !latest.current.shouldNavigate({ url: link.href, isTopFrame: true })) event.preventDefault();
      });
    } catch {
      // a page of another server
    }
    latest.current.onLoad();
  };

  return isFound ? (
    <iframe
      ref={frame}
      title="Game"
      src={address}
      onLoad={watchLinks}
      style={{ flex: 1, width: '100%', height: '100%', border: 0, background: 'white' }}
    />
  ) : null;
}
