import { useCanGoBack, useRouter } from 'expo-router';
import { type ComponentProps, memo, useCallback, useEffect, useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { ColorIndex } from '@/design/assets/ColorIndex';
import { IconIndex } from '@/design/assets/IconIndex';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { PressToScale } from '@/design/buttons/PressToScale';
import { NovariImage } from '@/design/images/NovariImage';
import { cssTransition } from '@/design/motion/cssTransition';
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
/** How far Tiko moves aside for the way back. */
const STEP_ASIDE = ARROW_CONTAINER_WIDTH - SIDE_SPACING;
/** How long the bubble takes to come, and to go (ms). */
const FADE = 300;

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

  const hideSticky = useCallback(() => setShowSticky(false), [setShowSticky]);
  const pressAvatar = useCallback(() => {
    if (onLogoPress) onLogoPress();
    else if (isStickyWaiting) setShowSticky(true);
    else router.navigate('/settings');
  }, [onLogoPress, isStickyWaiting, setShowSticky, router]);

  // where nothing is drawn, the screen below takes the touches; in a browser a style can't say so
  return (
    <>
      <Animated.View pointerEvents="box-none" style={[styles.row, slide(canGoBack ? STEP_ASIDE : 0)]}>
        <Avatar isStickyWaiting={isStickyWaiting} disabled={goBackEnabled} onPress={pressAvatar} />
        <View pointerEvents="box-none" style={styles.bubbleArea(canGoBack)} aria-live="polite">
          <Speech
            text={hint}
            goBackEnabled={goBackEnabled}
            skipAnimation={message?.skipAnimation}
            onPress={isSticky ? hideSticky : undefined}
          />
        </View>
      </Animated.View>
      <BackArrow isShown={canGoBack} />
    </>
  );
}

type AvatarProps = { isStickyWaiting: boolean; disabled: boolean; onPress: () => void };

const Avatar = memo(function Avatar({ isStickyWaiting, disabled, onPress }: AvatarProps) {
  return (
    <PressToScale
      aria-label={isStickyWaiting ? "Show Tiko's last message" : 'Tiko, open settings'}
      // beside the way back a slip would end in the settings
      disabled={disabled}
      onPress={onPress}
      style={styles.avatar}
    >
      <NovariImage source={ImageIndex.BrandAvatarDog} style={picture} />
      {isStickyWaiting && <View style={styles.stickyDot} />}
    </PressToScale>
  );
});

/** The bubble; when Tiko has nothing more to say, his last words fade as they stand. */
const Speech = memo(function Speech(bubble: ComponentProps<typeof TokenAnimatedBubbleBase>) {
  const { text } = bubble;
  const [last, setLast] = useState(bubble);
  if (text && bubble !== last) setLast(bubble);
  useEffect(() => {
    if (text) return;
    const timer = setTimeout(() => setLast((words) => ({ ...words, text: '' })), FADE);
    return () => clearTimeout(timer);
  }, [text]);

  const fade = cssTransition('opacity', { opacity: text ? 1 : 0 }, { duration: FADE });
  return (
    last.text !== '' && (
      <Animated.View pointerEvents="box-none" aria-hidden={!text} style={[appearing, fade]}>
        <TokenAnimatedBubbleBase {...last} />
      </Animated.View>
    )
  );
});

const BackArrow = memo(function BackArrow({ isShown }: { isShown: boolean }) {
  const router = useRouter();
  return (
    <Animated.View style={[styles.arrow, slide(isShown ? 0 : -ARROW_CONTAINER_WIDTH)]} aria-hidden={!isShown}>
      <PressToScale aria-label="Go back" hitSlop={5} disabled={!isShown} onPress={() => router.back()}>
        <IconIndex.v2.ChevronLeft width={28} height={28} color={lightTheme.colors.neutrals[500]} />
      </PressToScale>
    </Animated.View>
  );
});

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
const appearing = { animationName: { from: { opacity: 0 } }, animationDuration: FADE } as const;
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
    bubbleArea: (canGoBack: boolean) => ({
      position: 'absolute',
      top: { xs: -0.05 * inset, iPhoneSE: 0, iPhone: -0.05 * inset, md: -0.5 * inset },
      left: 80 - SIDE_SPACING,
      // to the screen's edge and no further, or a browser could push the whole page aside
      right: (canGoBack ? STEP_ASIDE : 0) - SIDE_SPACING,
    }),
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
