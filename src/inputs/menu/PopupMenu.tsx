/*
 * Opens a short menu beside its trigger. A press measures the trigger in the window and stores the
 * rectangle as `place`; that one value both says that the menu is open and tells `Choices` where
 * to draw. The menu goes through a portal, above a cover that fills the space behind it, so a
 * press elsewhere clears `place` and closes it. Choosing an item closes the menu as well and hands
 * the item to the owner.
 */
import { Portal } from '@gorhom/portal';
import { type ComponentRef, type ReactNode, useRef, useState } from 'react';
import { Pressable, useWindowDimensions, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Dialog } from '@/design/surfaces/Dialog';
import { shadowStyle } from '@/design/surfaces/shadowStyle';
import { useCloseWithPage } from '@/design/surfaces/useCloseWithPage';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import { useBackPress } from '@/platform/useBackPress';

export type MenuItem = { key: string; label: string };

type Props = {
  items: readonly MenuItem[];
  onSelect: (item: MenuItem) => void;
  /** What a press opens the menu from. It needs no press of its own. */
  children: ReactNode;
  'aria-label'?: string;
};

type Place = { x: number; y: number; width: number; height: number };

/**
 * Fixed sizes let the menu be placed before it is laid out: three items count as 3 * 44 = 132
 * high. The sum holds while labels fit on one line, as `ROW` is just the least height of a row.
 */
const WIDTH = 190;
const ROW = 44;
const GAP = 4;

/** A short list of choices that opens beside what was pressed. */
export function PopupMenu({ items, onSelect, children, 'aria-label': label }: Props) {
  const anchor = useRef<ComponentRef<typeof View>>(null);
  const [place, setPlace] = useState<Place>();
  const close = () => setPlace(undefined);
  useBackPress(place !== undefined, close);
  useCloseWithPage(close);

  return (
    <>
      <Pressable
        ref={anchor}
        role="button"
        aria-label={label}
        aria-haspopup="menu"
        aria-expanded={place !== undefined}
        hitSlop={8}
        onPress={() => anchor.current?.measureInWindow((x, y, width, height) => setPlace({ x, y, width, height }))}
      >
        {children}
      </Pressable>
      {place && (
        <Portal>
          <Pressable aria-label="Close the menu" tabIndex={-1} style={cover} onPress={close} />
          <Choices
            items={items}
            place={place}
            onSelect={(item) => {
              // Closing comes first, so the menu goes away even if the owner's `onSelect` throws.
              close();
              onSelect(item);
            }}
          />
        </Portal>
      )}
    </>
  );
}

function Choices({ items, place, onSelect }: Pick<Props, 'items' | 'onSelect'> & { place: Place }) {
  const window = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const height = items.length * ROW;
  // In a window 800 high with a bottom inset of 34, a trigger at y 700 and 40 high gives 744.
  // Three rows would end at 876, past 766, so the menu goes above the trigger, at 700 - 4 - 132 =
  // 564.
  const below = place.y + place.height + GAP;
  const hasRoomBelow = below + height < window.height - bottom;
  // Near an edge the menu is pushed back in. In a window 390 wide, a trigger at x 300 gives left
  // 390 - 190 - 8 = 192. The outer `Math.max` wins in a very narrow window, and the one for `top`
  // keeps the first row below the top inset.
  return (
    <Animated.View
      entering={FadeIn.duration(120)}
      style={[
        menu,
        {
          top: hasRoomBelow ? below : Math.max(top, place.y - GAP - height),
          left: Math.max(GAP, Math.min(place.x, window.width - WIDTH - 2 * GAP)),
        },
      ]}
    >
      <Dialog>
        <View role="menu">
          {items.map((item) => (
            <Pressable
              key={item.key}
              role="menuitem"
              onPress={() => onSelect(item)}
              style={({ pressed }) => [row, pressed && { backgroundColor: brand.lightBlue }]}
            >
              <NovariText type="body" size="md" weight="regular">
                {item.label}
              </NovariText>
            </Pressable>
          ))}
        </View>
      </Dialog>
    </Animated.View>
  );
}

/**
 * These constants may stand below the components because they are read while rendering, after the
 * module has run.
 */
const { brand } = lightTheme.colors;
const cover = plainStyle({ position: 'absolute', inset: 0 });
const menu = plainStyle({
  ...shadowStyle,
  position: 'absolute',
  width: WIDTH,
  borderRadius: lightTheme.radius.mdlg,
  backgroundColor: brand.white,
});
const row = plainStyle({
  minHeight: ROW,
  justifyContent: 'center',
  paddingHorizontal: lightTheme.spacing.sm,
  borderRadius: lightTheme.radius.mdlg,
});
