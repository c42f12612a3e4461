/*
 * Lays a dimmed, blurred layer with a pulsing avatar over the app and shows on it whatever a
 * component below the provider hands over through useOverlay. showOverlay mounts the layer and
 * fades it in; the content follows only when that fade is through. hideOverlay fades out first and
 * clears the state afterwards, so the layer stays mounted while it disappears. Both directions
 * drive the same opacity value, which lets either one interrupt the other.
 */
import { BlurView } from 'expo-blur';
import { type Href, router } from 'expo-router';
import { createContext, type ReactNode, useCallback, useContext, useEffect, useMemo, useRef, useState } from 'react';
import { Pressable, useWindowDimensions, View } from 'react-native';
import Animated, { Easing, runOnJS, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { usePulseAnimation } from '@/design/motion/usePulseAnimation';

type LogoOverlay = {
  isOverlayVisible: boolean;
  overlayContent: ReactNode;
  /** The content appears beside Tiko; a tap on it leads to `route`, if there is one. */
  showOverlay: (content: ReactNode, route?: Href) => void;
  hideOverlay: () => void;
};

const LogoOverlayContext = createContext<LogoOverlay | undefined>(undefined);

const FADE = 300;

export function useOverlay(): LogoOverlay {
  // The context starts as undefined, so a use outside the provider fails here with a clear
  // message.
  const overlay = useContext(LogoOverlayContext);
  if (!overlay) throw new Error('useOverlay must be used within an LogoOverlayProvider');
  return overlay;
}

/** Dims the whole app and lets Tiko point at something. */
export function LogoOverlayProvider({ children }: { children: ReactNode }) {
  const [content, setContent] = useState<ReactNode>(null);
  const [isVisible, setIsVisible] = useState(false);
  // Stays false during the fade-in, so the content can be neither seen nor tapped before the layer
  // is fully there.
  const [isContentAllowed, setIsContentAllowed] = useState(false);
  // A ref is enough: the route is read only on a tap, and nothing that is drawn depends on it.
  const route = useRef<Href>(undefined);
  const opacity = useSharedValue(0);

  const clear = useCallback(() => {
    setContent(null);
    setIsVisible(false);
    setIsContentAllowed(false);
  }, []);

  const showOverlay = useCallback(
    (next: ReactNode, nextRoute?: Href) => {
      // Set on each call, so content without a route doesn't inherit the route of the content
      // before it.
      route.current = nextRoute;
      setContent(next);
      setIsVisible(true);
      // The callback runs on the UI thread, so the state setter has to go through runOnJS.
      // `finished` is false when another animation takes over the value: if hideOverlay comes 100
      // ms into the fade-in, the content isn't let in any more.
      opacity.value = withTiming(1, { duration: FADE, easing: Easing.out(Easing.ease) }, (finished) => {
        if (finished) runOnJS(setIsContentAllowed)(true);
      });
    },
    [opacity],
  );

  const hideOverlay = useCallback(() => {
    // Clearing waits for the end of the fade. If showOverlay is called within these 300 ms, this
    // animation ends unfinished and `clear` doesn't wipe the new content.
    opacity.value = withTiming(0, { duration: FADE, easing: Easing.in(Easing.ease) }, (finished) => {
      if (finished) runOnJS(clear)();
    });
  }, [opacity, clear]);

  const value = useMemo(
    () => ({ isOverlayVisible: isVisible, overlayContent: content, showOverlay, hideOverlay }),
    [isVisible, content, showOverlay, hideOverlay],
  );

  const openContent = () => {
    if (route.current) router.navigate(route.current);
    // The content can still be tapped while it fades out; without its route, a second tap doesn't
    // navigate again.
    route.current = undefined;
    hideOverlay();
  };

  const fade = useAnimatedStyle(() => ({ opacity: opacity.value }));
  return (
    <LogoOverlayContext value={value}>
      {children}
      {isVisible && (
        <Animated.View style={[StyleSheet.absoluteFill, fade]}>
          <Pressable style={styles.fill} onPress={hideOverlay} role="button" aria-label="Close">
            <BlurView intensity={3} style={StyleSheet.absoluteFill} />
            <View style={styles.dimmer} />
            <PulsingAvatar />
          </Pressable>
          {isContentAllowed && (
            <Pressable style={styles.content} onPress={openContent} role="button">
              {content}
            </Pressable>
          )}
        </Animated.View>
      )}
    </LogoOverlayContext>
  );
}

function PulsingAvatar() {
  // The avatar sits 5% down from the top and follows a change of window size: at a height of 800
  // that is 40.
  const { height } = useWindowDimensions();
  const { start, pStyle } = usePulseAnimation({ duration: 1000, resizeFactor: 1.3, delay: 1000 });
  useEffect(() => start(), [start]);
  return (
    <Animated.View style={[{ position: 'absolute', left: 11, top: height * 0.05 }, pStyle]}>
      <NovariImage source={ImageIndex.BrandAvatarDog} style={styles.avatar} />
    </Animated.View>
  );
}

const styles = StyleSheet.create((theme) => ({
  fill: { flex: 1 },
  dimmer: { ...StyleSheet.absoluteFill, backgroundColor: theme.colors.brand.solidBlack, opacity: theme.opacity[80] },
  avatar: { width: 82, height: 82, borderRadius: 50 },
  content: { position: 'absolute', top: 131, left: 10 },
}));
