import { memo } from 'react';
import { Platform, Pressable, View } from 'react-native';
import Svg, { G, Path, Rect } from 'react-native-svg';
import { StyleSheet } from 'react-native-unistyles';
import { ColorIndex } from '@/design/assets/ColorIndex';
import { lightTheme } from '@/design/theme/lightTheme';
import { toggleRegion } from './regionOptions';
import type { RegionName, StateMapOption } from './StateMapOption';
import usMapPaths from './usMapPaths.json';

const VIEW_BOX = { width: 323.58, height: 202.8 };
const SIZE = { width: 375, height: 220 };
const OFFSET = { x: 2.64, y: 0.05 };

type RegionPaths = { states: Record<string, string>; outline: string; box: number[] };
const regions = Object.entries(usMapPaths) as [RegionName, RegionPaths][];

type Props = {
  states: readonly StateMapOption[];
  setStates: (states: StateMapOption[]) => void;
  /** A press on a region of which only some states are selected. */
  onPress?: (pressed: { region: RegionName; value: StateMapOption[] }) => void;
};

/** The map of the US: a press switches a whole region on or off. */
export function UsaStateMap({ states, setStates, onPress }: Props) {
  const membersOf = (region: RegionName) => states.filter((state) => state.region === region);
  const press = (region: RegionName) => {
    const next = toggleRegion(states, region);
    if (next) setStates(next);
    else onPress?.({ region, value: membersOf(region) });
  };
  const selected = states.filter((state) => state.selected).map(({ name }) => name);

  return (
    <View style={styles.map}>
      <Svg
        width="100%"
        height={SIZE.height}
        viewBox={`0 0 ${VIEW_BOX.width} ${VIEW_BOX.height}`}
        aria-hidden
        testID="us-map"
      >
        <Rect x={0.25} y={0.25} width={0.5} height={0.5} strokeWidth={0.01} fill={fill(selected.includes('DC'))} />
        {regions.map(([region, { states: paths }]) => (
          <G key={region} x={OFFSET.x} y={OFFSET.y} {...onTouchDown(() => press(region))}>
            <RegionShapes
              region={region}
              selected={Object.keys(paths)
                .filter((code) => selected.includes(code))
                .join()}
            />
          </G>
        ))}
      </Svg>
      {/* what a screen reader and a keyboard find in place of the shapes */}
      {regions.map(([region, { box }]) => {
        const members = membersOf(region);
        const count = members.filter((state) => state.selected).length;
        return (
          <Pressable
            key={region}
            role="checkbox"
            aria-checked={count > 0 && count < members.length ? 'mixed' : count > 0}
            aria-label={`${region}, ${count} of ${members.length} states`}
            pointerEvents="none"
            onPress={() => press(region)}
            style={[styles.region, place(box)]}
          />
        );
      })}
    </View>
  );
}

/** Milliseconds in which a finger on the map may turn out to scroll the page. */
const SCROLL_CHANCE = 80;

/** Shapes react as soon as they are touched. In a browser the drawing library knows no such event. */
function onTouchDown(press: () => void): object {
  if (Platform.OS !== 'web') return { onPressIn: press, delayPressIn: SCROLL_CHANCE };
  return {
    onPointerDown({ currentTarget, nativeEvent }: { currentTarget: Element; nativeEvent: PointerEvent }) {
      if (nativeEvent.button !== 0) return;
      const timer = setTimeout(press, nativeEvent.pointerType === 'mouse' ? 0 : SCROLL_CHANCE);
      currentTarget.addEventListener('pointercancel', () => clearTimeout(timer), { once: true });
    },
  };
}

const fill = (isSelected: boolean) => (isSelected ? lightTheme.colors.brand.lightPurple : ColorIndex.grey500);

/** Drawn anew only when one of its own states changes. */
const RegionShapes = memo(function RegionShapes({ region, selected }: { region: RegionName; selected: string }) {
  const { states, outline }: RegionPaths = usMapPaths[region];
  const codes = selected.split(',');
  return (
    <>
      {Object.entries(states).map(([code, path]) => (
        <Path
          key={code}
          testID={code}
          d={path}
          fill={fill(codes.includes(code))}
          stroke="#e9edf7"
          strokeOpacity={0.5}
          strokeWidth={0.5}
          strokeLinejoin="round"
        />
      ))}
      <Path d={outline} fill="#fff" fillRule="evenodd" />
    </>
  );
});

/** A box of the drawing as a place on the view, which shows the drawing centred. */
function place([x = 0, y = 0, width = 0, height = 0]: number[]) {
  const scale = Math.min(SIZE.width / VIEW_BOX.width, SIZE.height / VIEW_BOX.height);
  const left = (SIZE.width - VIEW_BOX.width * scale) / 2;
  return {
    left: `${((left + (x + OFFSET.x) * scale) / SIZE.width) * 100}%`,
    width: `${((width * scale) / SIZE.width) * 100}%`,
    top: (y + OFFSET.y) * scale,
    height: height * scale,
  } as const;
}

const styles = StyleSheet.create((theme) => ({
  map: { width: '100%', maxWidth: SIZE.width, height: SIZE.height, alignSelf: 'center' },
  region: { position: 'absolute', borderRadius: theme.radius.md },
}));
