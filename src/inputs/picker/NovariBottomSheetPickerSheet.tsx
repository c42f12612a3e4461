/*
 * Shows the options of a picker in a bottom sheet and reports the one that is pressed. Opening
 * puts the keyboard away first; a press on a row tells the owner and then closes the sheet. No
 * choice is kept here: the marked row follows from the owner's `selected`. `onClose` is tied to
 * the sheet itself, not to a row, so it doesn't depend on a choice being made.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { Keyboard, useWindowDimensions, View } from 'react-native';
import { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { PressToScale } from '@/design/buttons/PressToScale';
import { cssTransition } from '@/design/motion/cssTransition';
import { Sheet, type SheetHandle } from '@/design/sheets/Sheet';
import { NovariAnimatedText } from '@/design/text/NovariAnimatedText';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import type { PickerProps } from './NovariBottomSheetPicker.types';

const { brand, neutrals } = lightTheme.colors;

/** The list behind a picker field. */
export function NovariBottomSheetPickerSheet<Option>({
  ref,
  onSelect,
  onClose,
  ...list
}: PickerProps<Option> & { ref?: Ref<SheetHandle> }) {
  const sheet = useRef<SheetHandle>(null);
  // Comes from a hook, so the limit follows a rotated or resized window: in one 800 high the sheet
  // grows to at most 680.
  const { height } = useWindowDimensions();
  // Opening does more than the sheet's own `present`, so the owner gets this handle instead of the
  // sheet's.
  useImperativeHandle(ref, () => ({
    present: () => {
      // closes it for a text field only: a button in a browser keeps the focus, and has it back later
      Keyboard.dismiss();
      sheet.current?.present();
    },
    close: () => sheet.current?.close(),
  }));

  return (
    // a long list leaves a strip of the screen free: a press there closes it
    <Sheet ref={sheet} maxDynamicContentSize={0.85 * height} onClose={onClose}>
      <OptionList
        {...list}
        onSelect={(option) => {
          // The owner learns of the choice before the sheet is told to close, so it already knows
          // it when `onClose` follows. Pressing the marked option reports it again.
          onSelect(option);
          sheet.current?.close();
        }}
      />
    </Sheet>
  );
}

function OptionList<Option>({ options, selected, onSelect, keyExtractor, getLabel, title }: PickerProps<Option>) {
  const { bottom } = useSafeAreaInsets();
  // Options are compared by key, so a copy of an option, say from a form's stored values, is still
  // marked. Without a choice `keyExtractor` isn't called, and undefined equals no row's key.
  const selectedKey = selected === undefined || selected === null ? undefined : keyExtractor(selected);

  return (
    <View style={styles.content(bottom)}>
      {title ? (
        <NovariText type="body" size="lg" weight="bold" role="heading">
          {title}
        </NovariText>
      ) : null}
      <View role="radiogroup" aria-label={title}>
        {options.map((option) => {
          // Serves React as well as the mark, so keys must be unique in the list: two options with
          // the same key would both be marked.
          const key = keyExtractor(option);
          return (
            <OptionRow
              key={key}
              label={getLabel(option)}
              isSelected={key === selectedKey}
              onPress={() => onSelect(option)}
            />
          );
        })}
      </View>
    </View>
  );
}

type OptionRowProps = { label: string; isSelected: boolean; onPress: () => void };

function OptionRow({ label, isSelected, onPress }: OptionRowProps) {
  // Shared with `PressToScale`, so the fade and the scaling run on the same value.
  const progress = useSharedValue(0);
  // Fully opaque at 0, and 1 - 0.2 = 0.8 at 1.
  const fade = useAnimatedStyle(() => ({ opacity: 1 - 0.2 * progress.value }));
  // The capital letter matters: JSX would take a lowercase name for a built-in element.
  const RadioMark = isSelected ? IconIndex.v2.RadioActive : IconIndex.v2.RadioInactive;

  return (
    <PressToScale
      role="radio"
      aria-label={label}
      aria-checked={isSelected}
      minScale={0.95}
      duration={200}
      progress={progress}
      onPress={onPress}
      style={[row, fade]}
    >
      <RadioMark color={isSelected ? brand.boldPurple : neutrals[400]} />
      <NovariAnimatedText
        type="body"
        size="md"
        weight="medium"
        style={[
          { flex: 1 },
          cssTransition(
            'color',
            { color: isSelected ? brand.boldPurple : brand.solidBlack },
            { duration: 200, delay: 200 },
          ),
        ]}
      >
        {label}
      </NovariAnimatedText>
    </PressToScale>
  );
}

const row = plainStyle({
  flexDirection: 'row',
  alignItems: 'center',
  gap: lightTheme.spacing.xs,
  minHeight: 48,
});

const styles = StyleSheet.create(({ spacing }) => ({
  // The larger of the two, not their sum: where the inset is 0 the usual space remains, and a
  // larger inset replaces it.
  content: (bottomInset: number) => ({
    gap: spacing.xs,
    paddingHorizontal: spacing.sm,
    paddingTop: spacing.xs,
    paddingBottom: Math.max(bottomInset, spacing.sm),
  }),
}));
