/*
 * Lets the student pick several AP classes from a searchable sheet and shows the choice in a
 * closed field. A tap on the field presents the sheet through its ref; a tap on a row runs toggle
 * on the current value and hands the result to onChange at once. The chosen list belongs to the
 * parent, while the search text is local and only narrows the rows. Done therefore just closes the
 * sheet, with nothing left to save.
 */
import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { useRef, useState } from 'react';
import { Pressable, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariInputV2Hint } from '@/design/fields/NovariInputV2Hint';
import { useFieldHint } from '@/design/fields/useFieldHint';
import { Sheet, type SheetHandle } from '@/design/sheets/Sheet';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { NovariSearch } from '@/inputs/search/NovariSearch';
import { toggle } from '../parts/toggle';
import { AP_CLASSES } from './AP_CLASSES';

type Props = { value: readonly string[]; onChange: (classes: string[]) => void; error?: string };

/**
 * Renamed because the component has a prop called error, which would hide the palette inside it.
 */
const { brand, error: errorColors, neutrals } = lightTheme.colors;

/**
 * None gives the prompt, one gives its name and more give a count: ['A', 'B'] becomes '2 classes
 * selected'. The text is also part of the trigger's aria-label, so a change here alters what a
 * screen reader says.
 */
function summarize(classes: readonly string[]): string {
  if (classes.length > 1) return `${classes.length} classes selected`;
  return classes[0] ?? 'Select AP classes...';
}

/** The typed text counts as it is, blanks included. */
function findApClasses(text: string): readonly string[] {
  // Blank text is no search and brings back the full list. Otherwise it is matched untrimmed,
  // whatever its case: 'ART' finds a name with 'art' in it, but 'art ' misses a name that ends
  // there.
  if (text.trim() === '') return AP_CLASSES;
  return AP_CLASSES.filter((name) => name.toLowerCase().includes(text.toLowerCase()));
}

/** A field for any number of AP classes, which are chosen in a sheet. */
export function ApClassesPicker({ value, onChange, error }: Props) {
  const sheet = useRef<SheetHandle>(null);
  const [text, setText] = useState('');
  const summary = summarize(value);
  const { hintId, hintProps } = useFieldHint(error, Boolean(error));

  // The list gets value as extraData because the ticks depend on it while data holds names only.
  // Taps are 'handled' so that one on a row counts while the keyboard is up, instead of merely
  // closing it. Names serve as keys and as the chosen values, so they must be unique in
  // AP_CLASSES.
  return (
    <>
      <Pressable
        role="button"
        aria-label={`AP classes: ${summary}`}
        aria-haspopup="dialog"
        {...hintProps}
        onPress={() => sheet.current?.present()}
        style={[styles.trigger, error && styles.wrong]}
      >
        <NovariText
          type="body"
          size="md"
          weight="regular"
          color={value.length > 0 ? brand.solidBlack : neutrals[500]}
          numberOfLines={1}
          style={styles.name}
        >
          {summary}
        </NovariText>
        <IconIndex.v2.CaretDown color={neutrals[400]} />
      </Pressable>
      <NovariInputV2Hint id={hintId} hint={error} color={errorColors[500]} style={styles.hint} />
      <Sheet ref={sheet} snapPoints={['80%']}>
        <View style={styles.head}>
          <View style={styles.title}>
            <NovariText type="body" size="lg" weight="bold" role="heading" style={styles.name}>
              Select AP Classes
            </NovariText>
            <NovariText type="body" size="sm" weight="regular" color={neutrals[500]} aria-live="polite">
              {`${value.length} selected`}
            </NovariText>
          </View>
          <NovariSearch
            placeholder="Search classes..."
            searchText={text}
            setSearchText={setText}
            onSubmitEditing={() => {}}
            onClearPress={() => setText('')}
            hasClearButton={text !== ''}
          />
        </View>
        <BottomSheetFlatList
          data={findApClasses(text)}
          extraData={value}
          keyExtractor={(name: string) => name}
          keyboardShouldPersistTaps="handled"
          renderItem={({ item }: { item: string }) => (
            <ClassRow name={item} isChosen={value.includes(item)} onPress={() => onChange(toggle(value, item))} />
          )}
        />
        <Footer onPress={() => sheet.current?.close()} />
      </Sheet>
    </>
  );
}

/**
 * Holds no state: the tick, the bold text and the background all follow isChosen, so they cannot
 * disagree.
 */
function ClassRow({ name, isChosen, onPress }: { name: string; isChosen: boolean; onPress: () => void }) {
  return (
    <Pressable
      role="checkbox"
      aria-checked={isChosen}
      aria-label={name}
      onPress={onPress}
      style={[styles.row, isChosen && styles.chosen]}
    >
      <NovariText
        type="body"
        size="md"
        weight={isChosen ? 'bold' : 'regular'}
        color={isChosen ? brand.boldPurple : brand.solidBlack}
        style={styles.name}
      >
        {name}
      </NovariText>
      {isChosen && <IconIndex.v2.Check width={20} height={20} color={brand.boldPurple} />}
    </Pressable>
  );
}

function Footer({ onPress }: { onPress: () => void }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.footer(bottom)}>
      <NovariButton type="primary" size="lg" title="Done" onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  trigger: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    minHeight: 55,
    paddingHorizontal: spacing.sm,
    borderWidth: 1.5,
    borderColor: colors.neutrals[200],
    borderRadius: radius.lg,
    backgroundColor: colors.brand.white,
  },
  wrong: { borderColor: colors.error[500] },
  hint: { marginTop: spacing.xxs },
  name: { flex: 1 },
  head: { gap: spacing.xs, paddingHorizontal: spacing.sm, paddingBottom: spacing.xs },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 48, paddingHorizontal: spacing.sm },
  chosen: { backgroundColor: colors.brand.lightBlue },
  // A function, since the inset is known only at render time. The larger padding wins rather than
  // the sum of both: an inset of 0 leaves spacing.sm below the button.
  footer: (bottomInset: number) => ({
    paddingHorizontal: spacing.sm,
    paddingTop: spacing.xs,
    paddingBottom: Math.max(bottomInset, spacing.sm),
  }),
}));
