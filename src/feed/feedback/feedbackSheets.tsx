/*
 * Asks for the reasons behind a saved or dismissed recommendation. The two exported sheets differ
 * only in their wording and share one inner sheet, which holds the choice and hands it to
 * onSubmit. Its owner opens it through the ref with an entity, and the title is built from that
 * entity's name. The content inside is stateless: presses go up as callbacks, and the new
 * selection comes down as props.
 */
import { type Ref, useState } from 'react';
import { Pressable, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet, UnistylesRuntime } from 'react-native-unistyles';
import { ColorIndex } from '@/design/assets/ColorIndex';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariImage } from '@/design/images/NovariImage';
import { Sheet, type SheetHandle } from '@/design/sheets/Sheet';
import { BodyText } from '@/design/text/BodyText';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { CheckBox } from '@/inputs/checkbox/CheckBox';
import { KeywordV2 } from './KeywordV2';

const { brand, neutrals } = lightTheme.colors;

/** By the names under which the answer is stored. */
const REASONS = [
  ['size', 'Size'],
  ['setting', 'Setting'],
  ['location', 'Location'],
  ['selectivity', 'Selectivity'],
  ['academics', 'Academics'],
] as const;

/**
 * The id is a string for schools as well: RecsFeedbackManager converts INUN_ID with String.
 */
export type AskedEntity = { entityId: string; short_name: string };
/**
 * Doesn't say whether the entity was saved or dismissed; both sheets report in the same shape.
 */
export type Feedback = {
  entity: AskedEntity;
  /**
   * Keys from REASONS such as 'size', in the order they were pressed. There is at least one,
   * because Submit is disabled without a choice.
   */
  reasons: string[];
  /** The student doesn't want to be asked again. */
  isLast: boolean;
};

type Props = { ref?: Ref<SheetHandle<AskedEntity>>; onSubmit: (feedback: Feedback) => void };

export function SavedRecsFeedbackModal(props: Props) {
  return (
    <FeedbackSheet
      {...props}
      getTitle={(name) => `What do you like about ${name}?`}
      text="Tell us and we’ll show you more like it!"
    />
  );
}

export function DismissedRecsFeedbackModal(props: Props) {
  return (
    <FeedbackSheet
      {...props}
      getTitle={(name) => `Why did you dismiss ${name}?`}
      text="We’ll stop showing you schools like it"
    />
  );
}

/**
 * The title is a function because the name is known only once an entity is presented.
 */
type SheetProps = Props & { getTitle: (name: string) => string; text: string };

/** Left only by an answer or by "Skip". */
function FeedbackSheet({ ref, onSubmit, getTitle, text }: SheetProps) {
  const { bottom } = useSafeAreaInsets();
  // Lives outside the Sheet's render function, so it isn't tied to one entity and has to be
  // emptied by leave.
  const [reasons, setReasons] = useState<string[]>([]);
  const [isLast, setLast] = useState(false);

  // Skip and Submit both run through here, so the next entity starts with no reasons chosen. A way
  // out that went round it would leave the old ones selected.
  const leave = (close: () => void) => {
    close();
    setReasons([]);
  };
  // From ['size'], pressing location gives ['size', 'location'], and pressing size then gives
  // ['location']. Both branches build a new array, which React needs to notice the change.
  const toggle = (reason: string) =>
    setReasons((chosen) =>
      chosen.includes(reason) ? chosen.filter((other) => other !== reason) : [...chosen, reason],
    );

  return (
    <Sheet<AskedEntity>
      ref={ref}
      closeOnBackdropPress={false}
      closeOnDrag={false}
      handleIndicatorStyle={{ width: UnistylesRuntime.screen.width / 3, backgroundColor: neutrals[300] }}
    >
      {(entity, close) => (
        <View style={styles.sheet(bottom)}>
          <View style={styles.header}>
            <NovariImage source={ImageIndex.BrandAvatarDog} style={styles.avatar} />
            <Pressable role="button" hitSlop={12} onPress={() => leave(close)}>
              <NovariText type="body" size="md" weight="regular" color={neutrals[500]}>
                Skip
              </NovariText>
            </Pressable>
          </View>
          <FeedbackContent
            title={getTitle(entity.short_name)}
            text={text}
            selectedOptions={reasons}
            onOptionPressed={toggle}
            disableSelected={isLast}
            setDisabledSelected={setLast}
          />
          <NovariButton
            type="primary"
            size="xl"
            title="Submit"
            disabled={reasons.length === 0}
            onPress={() => {
              // Not awaited, so the sheet closes at once, before the answer is known to be stored.
              // The array handed over stays intact, since leave sets a new empty one.
              onSubmit({ entity, reasons, isLast });
              leave(close);
            }}
          />
        </View>
      )}
    </Sheet>
  );
}

type ContentProps = {
  title: string;
  text: string;
  /**
   * Keys, not labels: the chip "Size" is selected when 'size' is in here.
   */
  selectedOptions: readonly string[];
  onOptionPressed: (option: string) => void;
  disableSelected: boolean;
  setDisabledSelected: (isSelected: boolean) => void;
};

function FeedbackContent({ title, text, selectedOptions, onOptionPressed, ...disabling }: ContentProps) {
  const { disableSelected, setDisabledSelected } = disabling;
  return (
    <>
      <NovariText role="heading" type="body" size="xl" weight="bold" color={brand.solidBlack} style={styles.text}>
        {title}
      </NovariText>
      <NovariText type="body" size="md" weight="regular" color={neutrals[600]} style={styles.text}>
        {text}
      </NovariText>
      <View style={styles.reasons}>
        {REASONS.map(([key, label]) => (
          <KeywordV2
            key={key}
            text={label}
            selected={selectedOptions.includes(key)}
            onPress={() => onOptionPressed(key)}
          />
        ))}
      </View>
      <FilterOption
        content="Don’t show this message again"
        selected={disableSelected}
        onPress={() => setDisabledSelected(!disableSelected)}
      />
    </>
  );
}

type OptionProps = { content: string; selected: boolean; onPress: () => void };

/**
 * The whole row takes the press, text included. The CheckBox within only draws the state, hence
 * readOnly and a setter that does nothing.
 */
function FilterOption({ content, selected, onPress }: OptionProps) {
  return (
    <Pressable role="checkbox" aria-checked={selected} onPress={onPress} style={styles.option}>
      <CheckBox
        readOnly
        selected={selected}
        setSelected={() => {}}
        colorEmpty={ColorIndex.grey600}
        colorChecked={ColorIndex.grey600}
      />
      <BodyText size="md" color={ColorIndex.grey700}>
        {content}
      </BodyText>
    </Pressable>
  );
}

const styles = StyleSheet.create(({ radius, spacing }) => ({
  // Takes the inset from useSafeAreaInsets; the larger of it and the spacing pads the bottom, so
  // there is a margin below Submit even without an inset.
  sheet: (bottomInset: number) => ({
    gap: spacing.sm,
    padding: spacing.sm,
    paddingBottom: Math.max(bottomInset, spacing.sm),
  }),
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  avatar: { width: 50, height: 50, borderRadius: radius.full },
  text: { textAlign: 'center' },
  reasons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: spacing.xs },
  option: { flexDirection: 'row', alignItems: 'center', gap: spacing.xxs, paddingVertical: spacing.xs },
}));
