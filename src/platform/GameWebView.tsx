import { useEffect, useEffectEvent, useState } from 'react';
import { WebView } from 'react-native-webview';
import { fetchWithin } from './fetchWithin';
import type { GameWebViewProps } from './GameWebView.types';
import { withScriptOnTop } from './withScriptOnTop';

const fetchPage = fetchWithin(30_000);

/**
 * Android runs a script "before the content" when a page starts, often after the page's own ones. So the page is fetched
 * here and shown with the script on top of it; pages that it leads to get theirs from the view.
 */
export function GameWebView({
  address,
  scriptBeforeLoad,
  onMessage,
  shouldNavigate,
  onLoad,
  onError,
}: GameWebViewProps) {
  const [page, setPage] = useState<{ html: string; baseUrl: string }>();
  const fail = useEffectEvent(onError);
  const addScript = useEffectEvent((html: string) => withScriptOnTop(html, scriptBeforeLoad));

  useEffect(() => {
    let isCurrent = true;
    async function load() {
      const response = await fetchPage(address);
      if (!response.ok) throw new Error(`The game's page came with status ${response.status}`);
      const html = await response.text();
      if (isCurrent) setPage({ html: addScript(html), baseUrl: address });
    }
    load().catch(() => {
      if (isCurrent) fail();
    });
    return () => {
      isCurrent = false;
    };
  }, [address]);

  if (!page) return null;
  return (
    <WebView
      source={page}
      injectedJavaScriptBeforeContentLoaded={scriptBeforeLoad}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => shouldNavigate({ url, isTopFrame })}
      onLoad={onLoad}
      onError={onError}
      // the view itself refuses nothing: it would open what isn't listed without asking
      originWhitelist={['*']}
      // a link for a new window is asked about like any other
      setSupportMultipleWindows={false}
      javaScriptEnabled
      domStorageEnabled
      webviewDebuggingEnabled={false}
      allowsBackForwardNavigationGestures={false}
      bounces={false}
      overScrollMode="never"
      style={{ flex: 1, backgroundColor: 'white' }}
    />
  );
}
