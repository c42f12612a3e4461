/*
 * Lets the student choose which parts of her profile go into a PDF, has it made and offers the
 * last one again. The ticks live in the screen as a record from option value to boolean, and that
 * record is handed to `generate` as it is. `isWaiting` from `useProfileDocument` both blocks the
 * button and shows the loader over the page, and going back from the loader calls `stopWaiting`.
 * Sharing again is separate: it takes the address of the latest document and makes nothing new.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { Pressable, ScrollView, View } from 'react-native';
import Toast from 'react-native-toast-message';
import { StyleSheet } from 'react-native-unistyles';
import { getBandHeight } from '@/assistant/TikoBand';
import { useContextualTikoFocusEffect } from '@/assistant/useContextualTikoFocusEffect';
import { BACKPACK_SAFE_ZONE } from '@/backpack/backpackConstants';
import { attempt } from '@/core/queryCache/attempt';
import { readDatabaseTime } from '@/core/utils/databaseTime';
import type { Icon } from '@/design/assets/IconIndex';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { CheckBox } from '@/inputs/checkbox/CheckBox';
import { SHARE_PROFILE_OPTIONS } from './SHARE_PROFILE_OPTIONS';
import { SharingUtils } from './SharingUtils';
import { useGetLatestSharedProfile } from './useGetLatestSharedProfile';
import { useProfileDocument } from './useProfileDocument';
import { WriterLoaderWithTiko } from './WriterLoaderWithTiko';

const { brand, neutrals, success } = lightTheme.colors;
/**
 * Every option ticked, as in `{ profile_and_basic_interests: true, academic_interests: true, … }`.
 * Built from the options, so a new one is ticked from the start without a change here.
 */
const everything = Object.fromEntries(SHARE_PROFILE_OPTIONS.map(({ value }) => [value, true]));

/** A document with the student's profile, for a counsellor or at home. */
export function ShareProfileScreen() {
  useContextualTikoFocusEffect({ hint: 'Choose what you want to include and I’ll make you a PDF to share' });
  // Unticking sets a value to `false` and keeps its key, so the button looks for a `true` among
  // the values and doesn't count keys. With five options at `false` and one at `true` it can be
  // pressed; with all six at `false` it can't. The update starts from `old`, so that two quick
  // presses don't undo each other.
  const [selected, setSelected] = useState<Record<string, boolean>>(everything);
  const { isWaiting, generate, stopWaiting } = useProfileDocument();

  return (
    <View style={styles.page}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {SHARE_PROFILE_OPTIONS.map(({ value, ...option }) => (
          <ShareProfileItem
            key={value}
            {...option}
            checked={selected[value] === true}
            onPress={() => setSelected((old) => ({ ...old, [value]: !old[value] }))}
          />
        ))}
        <ShareAgain />
      </ScrollView>
      <View style={styles.footer}>
        <NovariButton
          type="primary"
          size="xl"
          title="Generate PDF"
          disabled={isWaiting || !Object.values(selected).includes(true)}
          onPress={() => void generate(selected)}
        />
      </View>
      <WriterLoaderWithTiko isShown={isWaiting} onBack={stopWaiting} />
    </View>
  );
}

/**
 * An entry of `SHARE_PROFILE_OPTIONS` without its `value`, plus the state and handler that the
 * screen adds.
 */
type ItemProps = { Icon: Icon; title: string; description: string; checked: boolean; onPress: () => void };

/**
 * The whole card is the checkbox, for the finger and for screen readers. The `CheckBox` inside is
 * read-only and mirrors `checked`, so that one press isn't meant to count twice.
 */
const ShareProfileItem = ({ Icon, title, description, checked, onPress }: ItemProps) => (
  <Pressable role="checkbox" aria-checked={checked} aria-label={title} onPress={onPress} style={styles.card}>
    <View style={styles.line}>
      <Icon width={16} height={16} color={brand.boldPurple} />
      <NovariText type="body" size="md" weight="bold" color={brand.boldPurple} style={styles.title}>
        {title}
      </NovariText>
    </View>
    <NovariText type="body" size="sm" weight="regular">
      {description}
    </NovariText>
    <CheckBox
      readOnly
      selected={checked}
      setSelected={onPress}
      text="Include in PDF"
      colorChecked={success[500]}
      colorEmpty={neutrals[400]}
    />
  </Pressable>
);

/** The last document once more. */
function ShareAgain() {
  // `isFetching` is also true when a known document is being fetched anew. The link then stays in
  // view but is grey and can't be pressed, since its address may be about to be replaced.
  const { data: share, isFetching } = useGetLatestSharedProfile();
  const { url, created_at } = share ?? {};
  // Draws nothing until there is both an address to load and a time for the label, so a student
  // without a document sees no link.
  if (!url || !created_at) return null;
  const color = isFetching ? neutrals[400] : brand.boldPurple;
  // The file's name comes from the address without its query, so the same document gets the same
  // name each time. Overwriting lets a second share go ahead although the first left a file of
  // that name.
  const shareIt = () =>
    attempt(() => SharingUtils.shareFromUri(url, { overwriteIfExists: true })).catch((error) => {
      console.error('There was an error sharing the pdf', error);
      Toast.show({ type: 'error', text1: "Your PDF couldn't be loaded", text2: 'Please try again in a moment.' });
    });
  return (
    <Pressable role="button" disabled={isFetching} hitSlop={8} onPress={() => void shareIt()} style={styles.again}>
      <NovariText type="body" size="sm" weight="medium" color={color}>
        {`Re-share PDF from ${dayjs(readDatabaseTime(created_at)).format('MM-DD-YYYY')}`}
      </NovariText>
      <IconIndex.v2.ArrowRight width={16} height={16} color={brand.boldPurple} />
    </Pressable>
  );
}

/**
 * The top padding keeps the first card clear of the band that `MyProfileLayout` draws over the
 * pages, whose height depends on the breakpoint.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }, { breakpoint }) => ({
  page: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 0,
    paddingTop: getBandHeight(breakpoint),
    backgroundColor: colors.brand.white,
  },
  content: { gap: spacing.xs, padding: spacing.sm },
  card: { gap: spacing.xs, padding: spacing.sm, borderRadius: radius.lg, backgroundColor: colors.neutrals[50] },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  title: { flexShrink: 1 },
  again: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: spacing.xxs,
    paddingVertical: spacing.xs,
  },
  // the backpack's strip stands out over the page
  footer: { padding: spacing.sm, paddingBottom: BACKPACK_SAFE_ZONE + spacing.lg },
}));
