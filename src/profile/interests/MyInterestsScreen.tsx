/*
 * Shows the student's interests in sections by reaction and lets them filter, sort and change a
 * reaction. Rows come from useInterests; a view of reactions, domains and order narrows and sorts
 * them through viewInterests, and the result is split along reactionLooks. The filter strip and
 * the sheet both write a whole view back through setChosen, so the page derives from the rows and
 * that one piece of state. A changed reaction goes to the hook's changeReaction and isn't kept
 * here.
 */
import { useLocalSearchParams } from 'expo-router';
import { useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { PressToScale } from '@/design/buttons/PressToScale';
import { LottieSpinner } from '@/design/surfaces/LottieSpinner';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { getDefaultDomains, getDomains, type InterestView, initialView, viewInterests } from './interestView';
import { MyInterestsBackButton } from './MyInterestsBackButton';
import { type InterestFilterHandle, MyInterestsFilterSheet } from './MyInterestsFilterSheet';
import { MyInterestsFilterState } from './MyInterestsFilterState';
import { MyInterestsSection } from './MyInterestsSection';
import { NoInterests } from './NoInterests';
import { reactionLooks } from './reactionLooks';
import { useInterests } from './useInterests';

/** What the student likes, as the feed has learned it; a swipe puts it right. */
export function MyInterestsScreen() {
  const { default_filter } = useLocalSearchParams<{ default_filter?: string }>();
  const { top, bottom } = useSafeAreaInsets();
  // The sheet is opened by hand through this ref: present gets the view in force, and what the
  // student applies comes back through onApply.
  const sheet = useRef<InterestFilterHandle>(null);
  const { rows, changeReaction } = useInterests({ tellsMarketing: true });
  // Stays undefined until the student changes the view. From then on it wins over default_filter,
  // which has no more say.
  const [chosen, setChosen] = useState<InterestView>();
  // The hooks all stand above this return, since React needs the same ones in the same order on
  // each render. Below it rows is certain to be there.
  if (!rows) {
    return (
      <View style={styles.page(top)}>
        <MyInterestsBackButton backTo="Account" home="/settings" />
        <LottieSpinner />
      </View>
    );
  }

  // The default needs loaded rows, so it is worked out here and not as the initial state. For rows
  // in Campus, Career and Sports, 'Interests' gives ['Campus', 'Sports'], 'Career' gives
  // ['Career'], and no filter gives [].
  const view = chosen ?? { ...initialView, domains: getDefaultDomains(default_filter, rows) };
  const shown = viewInterests(rows, view);
  // Walking reactionLooks fixes the order of the sections, super likes first, while the rows
  // inside keep the order viewInterests gave them. A section without rows is dropped, header and
  // all.
  const sections = reactionLooks
    .map((look) => ({
      look,
      // a card that hasn't been in front yet was not skipped
      rows: shown.filter(({ reaction, viewed }) => reaction === look.reaction && (reaction || viewed)),
    }))
    .filter((section) => section.rows.length > 0);

  // NoInterests is told that filters are at work when a domain is chosen or fewer reactions are
  // left than the initial four. Sorting isn't asked about, as it hides no card.
  return (
    <View style={styles.page(top)}>
      <MyInterestsBackButton backTo="Account" home="/settings" />
      <View style={styles.header}>
        <View style={styles.texts}>
          <NovariText type="body" size="xl" weight="bold" role="heading">
            My Interests
          </NovariText>
          <NovariText type="body" size="sm" weight="regular" style={styles.subtitle}>
            Swipe on your interests to change your reaction!
          </NovariText>
        </View>
        <PressToScale aria-label="Filter and sort" hitSlop={12} onPress={() => sheet.current?.present(view)}>
          <IconIndex.v2.Search color={lightTheme.colors.brand.boldPurple} />
        </PressToScale>
      </View>
      <MyInterestsFilterState
        domains={view.domains}
        count={shown.length}
        onChange={(domains) => setChosen({ ...view, domains })}
      />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.sections(bottom)}>
        {sections.length === 0 && (
          <NoInterests isFiltered={view.domains.length > 0 || view.reactions.length < initialView.reactions.length} />
        )}
        {sections.map((section) => (
          <MyInterestsSection
            key={section.look.title}
            {...section}
            view={view}
            onReactionChanged={(row, reaction) => void changeReaction(row, reaction)}
          />
        ))}
      </ScrollView>
      <MyInterestsFilterSheet ref={sheet} domains={getDomains(rows)} onApply={setChosen} />
    </View>
  );
}

const styles = StyleSheet.create(({ colors, spacing }) => ({
  page: (topInset: number) => ({
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 0,
    gap: spacing.sm,
    paddingTop: topInset + spacing.xs,
    paddingHorizontal: spacing.sm,
    backgroundColor: colors.brand.white,
  }),
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
  subtitle: { opacity: 0.7 },
  // Takes the larger of the two and not their sum, so the last section keeps some room below it
  // even where the bottom inset is 0.
  sections: (bottomInset: number) => ({ gap: spacing.xs, paddingBottom: Math.max(bottomInset, spacing.md) }),
}));
