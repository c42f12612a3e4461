import {
  BottomSheetBackdrop,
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
  type ReactNode,
  type Ref,
  useCallback,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { createStore, type StoreApi, useStore } from 'zustand';
import { Dialog } from '@/design/surfaces/Dialog';
import { useCloseWithPage } from '@/design/surfaces/useCloseWithPage';
import { useSharedStyles } from '@/design/theme/useSharedStyles';
import { useKeyboardState } from '@/platform/keyboard';
import { useBackPress } from '@/platform/useBackPress';

export type SheetHandle<Data = void> = {
  /** Opens the sheet; open already, it takes the new data. */
  present: (data: Data) => void;
  close: () => void;
};

type Content<Data> = ReactNode | ((data: Data) => ReactNode);
type SheetState<Data> = { content: Content<Data>; isClosing: boolean };

/** For content with animations that mustn't run while the sheet itself leaves. */
export const SheetClosingContext = createContext(false);

type Props<Data> = Omit<
  BottomSheetModalProps<Data>,
  'children' | 'ref' | 'enableDynamicSizing' | 'onDismiss' | 'accessibilityLabel'
> & {
  ref?: Ref<SheetHandle<Data>>;
  /** The content, or what draws it from the data that the sheet was opened with. */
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
function SheetContent<Data>({ store, data }: { store: StoreApi<SheetState<Data>>; data: Data }) {
  const { content, isClosing } = useStore(store);
  return (
    <SheetClosingContext value={isClosing}>
      {typeof content === 'function' ? content(data) : content}
    </SheetClosingContext>
  );
}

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

/** Lifts the content above the keyboard. The system's bar, which the content already keeps clear of, lies below it. */
function KeyboardSpace() {
  const keyboard = useKeyboardState();
  const { bottom } = useSafeAreaInsets();
  return <View style={{ height: Math.max(0, keyboard.height - bottom) }} />;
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
  const modal = useRef<BottomSheetModal<Data>>(null);
  const [isOpen, setIsOpen] = useState(false);
  const { sharedStyles } = useSharedStyles();
  const { top } = useSafeAreaInsets();

  const [store] = useState(() => createStore<SheetState<Data>>(() => ({ content: children, isClosing: false })));
  useLayoutEffect(() => store.setState({ content: children }), [store, children]);

  const isClosing = useRef(false);
  const close = () => {
    isClosing.current = true;
    modal.current?.close();
  };
  useImperativeHandle(ref, () => ({
    present: (data) => {
      isClosing.current = false;
      setIsOpen(true);
      modal.current?.present(data);
    },
    close,
  }));
  useCloseWithPage(close);
  useBackPress(isOpen, () => {
    // a sheet that waits for an answer stays, and so does the screen behind it
    if (closeOnBackdropPress || closeOnDrag) close();
  });

  const Backdrop = useCallback(
    (backdrop: BottomSheetBackdropProps) => (
      <BottomSheetBackdrop
        {...backdrop}
        appearsOnIndex={0}
        disappearsOnIndex={-1}
        pressBehavior={closeOnBackdropPress ? 'close' : 'none'}
        accessibilityLabel="Dismiss"
        accessibilityHint=""
        accessible={closeOnBackdropPress}
      />
    ),
    [closeOnBackdropPress],
  );

  return (
    <BottomSheetModal<Data>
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
      backdropComponent={Backdrop}
      // on a slow phone someone may go back before the sheet has come up, which the kit forgets
      onChange={(index, ...place) => {
        if (index >= 0 && isClosing.current) modal.current?.close();
        onChange?.(index, ...place);
      }}
      onAnimate={(from, to, ...places) => {
        store.setState({ isClosing: to < 0 });
        onAnimate?.(from, to, ...places);
      }}
      onDismiss={() => {
        setIsOpen(false);
        onClose?.();
      }}
    >
      {({ data }) => {
        const content = <SheetContent store={store} data={data as Data} />;
        if (snapPoints) {
          return (
            <Dialog aria-label={accessibilityLabel} style={{ flex: 1 }}>
              <View style={{ flex: 1 }}>{content}</View>
              <KeyboardSpace />
            </Dialog>
          );
        }
        return (
          <BottomSheetScrollView
            bounces={false}
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
          >
            <Dialog aria-label={accessibilityLabel}>{content}</Dialog>
            <KeyboardSpace />
          </BottomSheetScrollView>
        );
      }}
    </BottomSheetModal>
  );
}
