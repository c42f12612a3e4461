import { LoadingTextModule } from './LoadingTextModule';

const MESSAGES = [
  'Give us a sec…',
  'This is getting awkward…try closing your app and trying again.',
  "We can't connect. Check your network connection and force quit Novari.",
];
const ICONS = ['⏳', '⏲\uFE0F', '😳'];

/** What a screen says while its data doesn't come. */
export function GeneralLoadingText() {
  return <LoadingTextModule loading loadingMessages={MESSAGES} loadingIcons={ICONS} />;
}
