import { type Href, useRouter } from 'expo-router';
import { useRef } from 'react';

/** The way out of a page that can end by itself: however often it is asked for, one page closes. */
export function useCloseOnce(fallback: Href): () => void {
  const router = useRouter();
  const isClosing = useRef(false);
  return () => {
    if (isClosing.current) return;
    isClosing.current = true;
    if (router.canGoBack()) router.back();
    else router.replace(fallback);
  };
}
