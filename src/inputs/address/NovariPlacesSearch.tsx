/*
 * Shows a chosen address in something that looks like a text field but acts as a button. A press
 * presents the search sheet through its ref, the sheet hands the chosen place to onChange, and the
 * parent passes it back in as value. Nothing of the place is kept here, so the text changes only
 * when the parent's value does.
 */
import { useRef, useState } from 'react';
import { Pressable, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariInputV2 } from '@/design/fields/NovariInputV2';
import type { SheetHandle } from '@/design/sheets/Sheet';
import { lightTheme } from '@/design/theme/lightTheme';
import type { PlaceSelection } from './PlaceSelection';
import { PlacesSearchSheet } from './PlacesSearchSheet';

const { brand, neutrals } = lightTheme.colors;

type Props = {
  value?: PlaceSelection | null;
  onChange: (place: PlaceSelection) => void;
  /** Without it the address can't be taken away again. */
  onClear?: () => void;
  placeholder?: string;
  label?: string;
};

/** A field for a postal address, which is chosen from suggestions in a sheet. */
export function NovariPlacesSearch({ value, onChange, onClear, placeholder = 'Search for an address', label }: Props) {
  const sheet = useRef<SheetHandle>(null);
  const text = value?.description ?? '';

  // The input is there for its looks: it takes no presses, no typing and no tab stop, and is
  // hidden from screen readers, which get the label of the Pressable instead. The clear button is
  // a sibling of that Pressable, not a child, so clearing doesn't open the sheet as well.
  return (
    <View>
      <Pressable
        role="button"
        aria-label={`${label ?? 'Address'}: ${text || placeholder}`}
        aria-haspopup="dialog"
        onPress={() => sheet.current?.present()}
      >
        <View pointerEvents="none" aria-hidden importantForAccessibility="no-hide-descendants">
          <NovariInputV2
            label={label}
            placeholder={placeholder}
            value={text}
            editable={false}
            tabIndex={-1}
            inputContainerStyle={value ? styles.boxWithValue : undefined}
          />
        </View>
      </Pressable>
      {value && onClear && (
        <View style={[styles.clear, !!label && styles.belowLabel]} pointerEvents="box-none">
          <ClearButton onPress={onClear} />
        </View>
      )}
      <PlacesSearchSheet
        ref={sheet}
        onSelect={onChange}
        label={label}
        selectedPlace={value}
        placeholder={placeholder}
      />
    </View>
  );
}

/**
 * Keeps the pressed state itself because both the background and the icon's colour depend on it.
 */
function ClearButton({ onPress }: { onPress: () => void }) {
  const [isPressed, setIsPressed] = useState(false);
  return (
    <Pressable
      role="button"
      aria-label="Clear address"
      hitSlop={8}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      onPress={onPress}
    >
      <Animated.View style={[pad, { backgroundColor: isPressed ? brand.veziDudRed : 'transparent' }]}>
        <IconIndex.v2.Close width={18} height={18} color={isPressed ? brand.white : neutrals[400]} />
      </Animated.View>
    </Pressable>
  );
}

const pad = {
  padding: 4,
  borderRadius: lightTheme.radius.full,
  transitionProperty: 'backgroundColor',
  transitionDuration: 150,
  transitionTimingFunction: 'ease-in-out',
} as const;

/**
 * The clear button is 18 + 2 * 4 = 26 wide and sits 12 from the right, so it reaches 38 inwards;
 * the padding of 40 keeps a long address from running under it. With a label above, the box starts
 * 30 lower, which centres the button on the field and not on field and label together.
 */
const styles = StyleSheet.create({
  boxWithValue: { paddingRight: 40 },
  clear: { position: 'absolute', right: 12, top: 0, bottom: 0, justifyContent: 'center' },
  belowLabel: { top: 30 },
});
