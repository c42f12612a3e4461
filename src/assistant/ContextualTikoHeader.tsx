import { useCanGoBack, useRouter } from 'expo-router';
import { useEffect } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { ColorIndex } from '@/design/assets/ColorIndex';
import { IconIndex } from '@/design/assets/IconIndex';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { PressToScale } from '@/design/buttons/PressToScale';
import { NovariImage } from '@/design/images/NovariImage';
import { lightTheme } from '@/design/theme/lightTheme';
import { TokenAnimatedBubbleBase } from './TokenAnimatedBubbleBase';
import {
  useCTikoActiveRoute,
  useCTikoGoBack,
  useCTikoMessage,
  useCTikoStickyState,
  useCTikoStoreActions,
} from './useCTikoStore';

const AVATAR_SIZE = 50;
const ARROW_CONTAINER_WIDTH = 50;
const SIDE_SPACING = 20;

/**
 * The strip at the top of many screens in which Tiko speaks. A message that is over waits behind a green dot: a tap on
 * Tiko brings it back, a tap on the bubble puts it away.
 */
export function ContextualTikoHeader({ onLogoPress }: { onLogoPress?: () => void }) {
  const router = useRouter();
  const currentMessage = useCTikoMessage();
  const activeRoute = useCTikoActiveRoute();
  const goBackEnabled = useCTikoGoBack();
  const { stickyMessages, showSticky } = useCTikoStickyState();
  const { setShowSticky } = useCTikoStoreActions();
  useStickyMessages();

  const sticky = activeRoute ? stickyMessages.get(activeRoute) : undefined;
  const isSticky = !currentMessage && showSticky;
  const message = isSticky ? sticky : currentMessage;
  const hint = message?.text.trim() ? message.text : '';
  const isStickyWaiting = !currentMessage && !showSticky && Boolean(sticky?.text.trim());
  const canGoBack = useCanGoBack() && goBackEnabled;

  const pressAvatar = () => {
    if (onLogoPress) onLogoPress();
    else if (isStickyWaiting) setShowSticky(true);
    else router.navigate('/settings');
  };

  // where nothing is drawn, the screen below takes the touches; in a browser a style can't say so
  return (
    <>
      <Animated.View
        pointerEvents="box-none"
        style={[styles.row, slide(canGoBack ? ARROW_CONTAINER_WIDTH - SIDE_SPACING : 0)]}
      >
        <PressToScale
          aria-label={isStickyWaiting ? "Show Tiko's last message" : 'Tiko, open settings'}
          // beside the way back a slip would end in the settings
          disabled={goBackEnabled}
          onPress={pressAvatar}
          style={styles.avatar}
        >
          <NovariImage source={ImageIndex.BrandAvatarDog} style={picture} />
          {isStickyWaiting && <View style={styles.stickyDot} />}
        </PressToScale>
        <View pointerEvents="box-none" style={styles.bubbleArea} aria-live="polite">
          {hint !== '' && (
            <TokenAnimatedBubbleBase
              text={hint}
              goBackEnabled={goBackEnabled}
              skipAnimation={message?.skipAnimation}
              onPress={isSticky ? () => setShowSticky(false) : undefined}
            />
          )}
        </View>
      </Animated.View>
      <Animated.View style={[styles.arrow, slide(canGoBack ? 0 : -ARROW_CONTAINER_WIDTH)]} aria-hidden={!canGoBack}>
        <PressToScale aria-label="Go back" hitSlop={5} disabled={!canGoBack} onPress={() => router.back()}>
          <IconIndex.v2.ChevronLeft width={28} height={28} color={lightTheme.colors.neutrals[500]} />
        </PressToScale>
      </Animated.View>
    </>
  );
}

/** What was said on a route stays with it until something newer, or something blank, is said there. */
function useStickyMessages() {
  const currentMessage = useCTikoMessage();
  const activeRoute = useCTikoActiveRoute();
  const { updateStickyMessage, setShowSticky } = useCTikoStoreActions();
  useEffect(() => {
    if (!activeRoute || !currentMessage) return;
    updateStickyMessage(activeRoute, currentMessage.text.trim() ? currentMessage : null);
    setShowSticky(false);
  }, [currentMessage, activeRoute, updateStickyMessage, setShowSticky]);
}

const picture = { width: AVATAR_SIZE, height: AVATAR_SIZE, borderRadius: AVATAR_SIZE / 2 };
const slide = (translateX: number) =>
  ({ transform: [{ translateX }], transitionProperty: 'transform', transitionDuration: 500 }) as const;
const styles = StyleSheet.create(({ colors, radius }, rt) => {
  // a browser has no status bar to keep clear of, but Tiko's head needs some room too
  const inset = Math.max(Math.round(rt.insets.top), 16);
  const ring = {
    position: 'absolute',
    borderWidth: 1,
    borderColor: colors.brand.white,
    borderRadius: radius.full,
  } as const;
  return {
    row: {
      position: 'absolute',
      zIndex: 1,
      top: { xs: inset, iPhoneSE: 1.5 * inset, iPhone: inset, md: 2 * inset },
      left: SIDE_SPACING,
      right: SIDE_SPACING,
    },
    avatar: { top: -10, width: AVATAR_SIZE, height: AVATAR_SIZE },
    stickyDot: { ...ring, right: -2, bottom: 0, width: 12, height: 12, backgroundColor: ColorIndex.green500 },
    bubbleArea: {
      position: 'absolute',
      top: { xs: -0.05 * inset, iPhoneSE: 0, iPhone: -0.05 * inset, md: -0.5 * inset },
      left: 80 - SIDE_SPACING,
      width: rt.screen.width - 20,
    },
    arrow: {
      position: 'absolute',
      zIndex: 1,
      top: { xs: inset - 10, iPhoneSE: 1.5 * inset - 10, iPhone: inset - 10 },
      left: 0,
      width: ARROW_CONTAINER_WIDTH,
      height: 50,
      alignItems: 'center',
      justifyContent: 'center',
    },
  };
});
