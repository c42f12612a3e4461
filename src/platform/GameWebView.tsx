import { WebView } from 'react-native-webview';
import type { GameWebViewProps } from './GameWebView.types';

export function GameWebView({
  address,
  scriptBeforeLoad,
  onMessage,
  shouldNavigate,
  onLoad,
  onError,
}: GameWebViewProps) {
  return (
    <WebView
      source={{ uri: address }}
      injectedJavaScriptBeforeContentLoaded={scriptBeforeLoad}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => shouldNavigate({ url, isTopFrame })}
      onLoad={onLoad}
      onError={onError}
      onHttpError={onError}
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
