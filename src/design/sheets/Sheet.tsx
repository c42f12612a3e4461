import {
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
  BottomSheetHandle,
  type BottomSheetHandleProps,
  BottomSheetModal,
  type BottomSheetModalProps,
  BottomSheetScrollView,
} from '@gorhom/bottom-sheet';
import {
  createContext,
  Fragment,
  type ReactNode,
  type Ref,
  useCallback,
  useContext,
  useEffect,
  useId,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { Pressable, View, type ViewProps } from 'react-native';
import Animated, { Extrapolation, interpolate, useAnimatedReaction, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { scheduleOnRN } from 'react-native-worklets';
import { createStore, type StoreApi, useStore } from 'zustand';
import { Dialog } from '@/design/surfaces/Dialog';
import { useCloseWithPage } from '@/design/surfaces/useCloseWithPage';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import { useSharedStyles } from '@/design/theme/useSharedStyles';
import { useKeyboardState } from '@/platform/keyboard';
import { useBackPress } from '@/platform/useBackPress';

export type SheetHandle<Data = void> = {
  /** Opens the sheet; open already, it takes the new data. */
  present: (data: Data) => void;
  close: () => void;
};

/** Drawn by the app's host of sheets: it has none of your page's providers. Give it those that it needs once more. */
type Content<Data> = ReactNode | ((data: Data, close: () => void) => ReactNode);
type SheetState<Data> = { content: Content<Data>; isSlidingAway: boolean; foot?: ReactNode };
/** What one `present` has opened. */
type Opening<Data> = { data: Data; number: number };

const openSheets = new Set<object>();
/** What the app asks by itself waits for another time when the student has a sheet before her. */
export const isSheetOpen = (): boolean => openSheets.size > 0;

/** For content with animations that mustn't run while the sheet itself leaves. */
export const SheetClosingContext = createContext(false);

const ShowFootContext = createContext<(foot: ReactNode) => void>(() => {});

/**
 * What a sheet ends with, such as its buttons. It stays in sight when the rest has to scroll. Drawn beside the content, it
 * has none of the providers in there.
 */
export function SheetFoot({ children }: { children: ReactNode }) {
  const showFoot = useContext(ShowFootContext);
  // opened again before it was gone, the sheet must not ask "Are you sure?" at once
  const key = useId();
  useLayoutEffect(() => showFoot(<Fragment key={key}>{children}</Fragment>), [showFoot, key, children]);
  useLayoutEffect(() => () => showFoot(undefined), [showFoot]);
  return null;
}

type Props<Data> = Omit<
  BottomSheetModalProps<Data>,
  'children' | 'ref' | 'enableDynamicSizing' | 'onDismiss' | 'accessibilityLabel'
> & {
  ref?: Ref<SheetHandle<Data>>;
  /**
   * The content, or what draws it from the data that the sheet was opened with. It begins anew at each opening, and its
   * `close` ends only its own one: an answer that comes late must not close what is open by then.
   */
  children: Content<Data>;
  /** Names the sheet to a screen reader, if it has no heading. */
  accessibilityLabel?: string;
  closeOnBackdropPress?: boolean;
  closeOnDrag?: boolean;
  /** Each time the sheet has closed, however it closed. */
  onClose?: () => void;
};

/**
 * What the sheet shows. The kit hands content to its host a moment too late: a field would get its old value back and
 * lose letters of a fast typist. Through a store the content arrives together with the owner's own drawing.
 */
function SheetContent<Data>({ store, data, close }: ContentProps<Data>) {
  const content = useStore(store, (state) => state.content);
  const isSlidingAway = useStore(store, (state) => state.isSlidingAway);
  const [showFoot] = useState(() => (foot: ReactNode) => store.setState({ foot }));
  return (
    <SheetClosingContext value={isSlidingAway}>
      <ShowFootContext value={showFoot}>
        {typeof content === 'function' ? content(data, close) : content}
      </ShowFootContext>
    </SheetClosingContext>
  );
}
type ContentProps<Data> = { store: StoreApi<SheetState<Data>>; data: Data; close: () => void };

/** Only for the finger: a screen reader would call it a slider, and couldn't move it. */
function Handle(props: BottomSheetHandleProps) {
  return (
    <View aria-hidden>
      <BottomSheetHandle {...props} />
    </View>
  );
}

/** The kit's own one is a slider to a screen reader too. */
function Background({ style, pointerEvents }: BottomSheetBackgroundProps) {
  return <View pointerEvents={pointerEvents} style={[{ borderRadius: 15, backgroundColor: 'white' }, style]} />;
}

type BackdropProps = BottomSheetBackdropProps & { store: StoreApi<SheetState<never>>; onPress?: () => void };

/** The kit's own one takes presses until it has faded. Here the page answers again once the sheet slides away. */
function Backdrop({ store, animatedIndex, onPress, style }: BackdropProps) {
  const isSlidingAway = useStore(store, (state) => state.isSlidingAway);
  // a finger may catch the sheet on its way out and push it up again, of which the kit doesn't tell
  const stay = () => store.setState({ isSlidingAway: false });
  useAnimatedReaction(
    () => animatedIndex.value >= 0,
    (isUp, wasUp) => {
      if (isUp && wasUp === false) scheduleOnRN(stay);
    },
  );
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(animatedIndex.value, [-1, 0], [0, 0.5], Extrapolation.CLAMP),
  }));
  return (
    <Animated.View pointerEvents={isSlidingAway ? 'none' : 'auto'} style={[style, dark, fade]}>
      {onPress && <Pressable role="button" aria-label="Dismiss" onPress={onPress} style={StyleSheet.absoluteFill} />}
    </Animated.View>
  );
}
const dark = plainStyle({ position: 'absolute', inset: 0, backgroundColor: 'black' });

/** What lifts the content above the keyboard. The system's bar, which the content keeps clear of, lies below it. */
function useKeyboardSpace(): number {
  const keyboard = useKeyboardState();
  const { bottom } = useSafeAreaInsets();
  return Math.max(0, keyboard.height - bottom);
}

/**
 * A sheet that slides over the screen and follows the finger. Without `snapPoints` it is as high as its content and
 * scrolls what doesn't fit; with them its content fills it, and brings its own list.
 */
export function Sheet<Data = void>({
  ref,
  children,
  accessibilityLabel,
  closeOnBackdropPress = true,
  closeOnDrag = true,
  onAnimate,
  onChange,
  onClose,
  snapPoints,
  ...props
}: Props<Data>) {
  const modal = useRef<BottomSheetModal<Opening<Data>>>(null);
  const [isOpen, setIsOpen] = useState(false);
  const { sharedStyles } = useSharedStyles();
  const { top } = useSafeAreaInsets();

  const [store] = useState(() => createStore<SheetState<Data>>(() => ({ content: children, isSlidingAway: false })));
  useLayoutEffect(() => store.setState({ content: children }), [store, children]);

  const isWanted = useRef(false);
  const lastOpening = useRef<Opening<Data>>(undefined);
  const close = useCallback(() => {
    isWanted.current = false;
    store.setState({ isSlidingAway: true }); // the kit doesn't tell when the sheet hasn't quite come up
    modal.current?.close();
  }, [store]);
  useImperativeHandle(ref, () => ({
    present: (data) => {
      isWanted.current = true;
      store.setState({ isSlidingAway: false });
      setIsOpen(true);
      lastOpening.current = { data, number: (lastOpening.current?.number ?? 0) + 1 };
      modal.current?.present(lastOpening.current);
    },
    close,
  }));
  useEffect(() => {
    if (!isOpen) return;
    openSheets.add(store);
    return () => void openSheets.delete(store);
  }, [isOpen, store]);
  useCloseWithPage(close);
  useBackPress(isOpen, () => {
    // a sheet that waits for an answer stays, and so does the screen behind it
    if (closeOnBackdropPress || closeOnDrag) close();
  });

  const DimmedPage = useCallback(
    (props: BottomSheetBackdropProps) => (
      <Backdrop {...props} store={store} onPress={closeOnBackdropPress ? close : undefined} />
    ),
    [store, close, closeOnBackdropPress],
  );

  return (
    <BottomSheetModal<Opening<Data>>
      handleIndicatorStyle={sharedStyles.bottomSheetHandleIndicatorStyle}
      topInset={top}
      // as one element a screen reader would read the whole sheet in one breath
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
      handleComponent={Handle}
      backgroundComponent={Background}
      // one opened from another lies over it
      stackBehavior="push"
      {...props}
      ref={modal}
      snapPoints={snapPoints}
      enableDynamicSizing={!snapPoints}
      enablePanDownToClose={closeOnDrag}
      backdropComponent={DimmedPage}
      // on a slow phone someone may go back before the sheet has come up, which the kit forgets
      onChange={(index, ...place) => {
        if (index >= 0 && !isWanted.current) modal.current?.close();
        onChange?.(index, ...place);
      }}
      onAnimate={(from, to, ...places) => {
        store.setState({ isSlidingAway: to < 0 });
        onAnimate?.(from, to, ...places);
      }}
      onDismiss={() => {
        // opened again at the end of its way out, which the kit forgets too
        if (isWanted.current && !store.getState().isSlidingAway) {
          modal.current?.present(lastOpening.current);
          return;
        }
        setIsOpen(false);
        onClose?.();
      }}
    >
      {({ data: opening }) => {
        const { data, number } = opening as Opening<Data>;
        const closeThis = () => number === lastOpening.current?.number && close();
        const content = <SheetContent key={number} store={store} data={data} close={closeThis} />;
        const Body = snapPoints ? FilledBody : ScrollingBody;
        return (
          <Body store={store} aria-label={accessibilityLabel}>
            {content}
          </Body>
        );
      }}
    </BottomSheetModal>
  );
}

type BodyProps = { store: StoreApi<SheetState<never>>; 'aria-label'?: string; children: ReactNode };

/** The content fills the sheet, and brings its own list. */
function FilledBody({ store, children, 'aria-label': label }: BodyProps) {
  const foot = useStore(store, (state) => state.foot);
  const keyboardSpace = useKeyboardSpace();
  return (
    <Dialog aria-label={label} style={{ flex: 1 }}>
      <View style={{ flex: 1 }}>{children}</View>
      {foot && <FootBox>{foot}</FootBox>}
      <View style={{ height: keyboardSpace }} />
    </Dialog>
  );
}

/** The sheet is as high as its content. The foot lies over the end of it, where the content leaves it its room. */
function ScrollingBody({ store, children, 'aria-label': label }: BodyProps) {
  const foot = useStore(store, (state) => state.foot);
  const [footHeight, setFootHeight] = useState(0);
  const keyboardSpace = useKeyboardSpace();
  const covered = (foot ? footHeight : 0) + keyboardSpace;
  // a browser brings a field into sight above what covers the end
  const uncovered = { flexShrink: 1, scrollPaddingBottom: covered };
  return (
    <Dialog aria-label={label} style={{ flexShrink: 1 }}>
      <BottomSheetScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={uncovered}
      >
        {children}
        <View style={{ height: covered }} />
      </BottomSheetScrollView>
      {foot && (
        <FootBox
          onLayout={({ nativeEvent }) => setFootHeight(nativeEvent.layout.height)}
          style={{ position: 'absolute', left: 0, right: 0, bottom: keyboardSpace }}
        >
          {foot}
        </FootBox>
      )}
    </Dialog>
  );
}

function FootBox({ style, ...props }: ViewProps) {
  const { bottom } = useSafeAreaInsets();
  return <View {...props} style={[styles.foot, { paddingBottom: Math.max(bottom, lightTheme.spacing.sm) }, style]} />;
}

const styles = StyleSheet.create(({ colors, spacing }) => ({
  foot: { paddingTop: spacing.sm, paddingHorizontal: spacing.sm, backgroundColor: colors.brand.white },
}));
