/*
 * Fills a `MessagePage` with two answers: "Nevermind" leads back and "Proceed" runs what the
 * caller passed in. The caller owns `isBusy`; while it is true, both buttons are disabled and the
 * page holds back its own ways out.
 */
import { useRouter } from 'expo-router';
import type { ComponentProps } from 'react';
import { ActivityIndicator } from 'react-native';
import { NovariButton } from '@/design/buttons/NovariButton';
import { MessagePage } from './MessagePage';

type Props = Pick<ComponentProps<typeof MessagePage>, 'picture' | 'text'> & {
  onProceed: () => void;
  isBusy: boolean;
};

/** Asks before something that can't be undone. The way out is the button that stands out. */
export function AreYouSurePage({ picture, text, onProceed, isBusy }: Props) {
  const router = useRouter();
  // Opened directly, say by a link, the page may have nothing behind it; then the start page takes
  // its place.
  const goBack = () => (router.canGoBack() ? router.back() : router.replace('/'));

  return (
    <MessagePage picture={picture} title="Are you sure?" text={text} isBusy={isBusy}>
      <NovariButton type="primary" size="xl" title="Nevermind" disabled={isBusy} onPress={goBack} />
      <NovariButton
        type="secondary"
        size="xl"
        color="transparent"
        title="Proceed"
        IconTrailing={isBusy ? Spinner : undefined}
        aria-busy={isBusy}
        disabled={isBusy}
        onPress={onProceed}
      />
    </MessagePage>
  );
}

function Spinner({ color }: { color?: string }) {
  return <ActivityIndicator color={color} />;
}
