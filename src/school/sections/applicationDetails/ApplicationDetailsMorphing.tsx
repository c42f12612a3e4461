/*
 * Fills the application card in both its states and moves between them. The requirements row is
 * turned into sorted deadlines, a hero deadline, an essay label and requirement cards, all worked
 * out again on each render. The open content stays mounted while the card is closed and folds
 * itself away, so that its transitions have a state to start from; the closed content is simply
 * added or removed. The delays are tuned against each other, so changing one alone breaks the
 * sequence.
 */
import { use } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { COMMON_APP_URL } from '@/core/settings/config';
import { ButtonWithFloatingThiing } from '@/design/buttons/ButtonWithFloatingThiing';
import { cssTransition } from '@/design/motion/cssTransition';
import { ThiingsBadge } from '@/design/surfaces/ThiingsBadge';
import { lightTheme } from '@/design/theme/lightTheme';
import { openInAppBrowser } from '@/platform/openAddress';
import { CanOpenContext } from '@/school/cards/CanOpenContext';
import { ComparisonCard } from '@/school/cards/ComparisonCard';
import { MorphingWrapper } from '@/school/cards/MorphingWrapper';
import { CARD_ACTUAL_HEIGHT } from '@/school/cards/SchoolDetailsSectionCardMorphing';
import type { ApplicationRequirementsRow } from '@/services/applications/ApplicationRequirementsResult';
import { usePushPermissionCheck } from '@/services/reminders/usePushPermissionCheck';
import type { SchoolRanking } from '@/services/schools/SchoolRanking';
import { findHeroDeadline, getEssayLabel, getRequirementCards, sortDeadlines } from './applicationDetails';
import { Deadline } from './Deadline';
import { PriorityBadge } from './PriorityBadge';
import { Separator } from './Separator';
import { ThiingsCard } from './ThiingsCard';

type Props = {
  isExpanded: boolean;
  /**
   * When this is undefined the open card still lists two requirements with the number 0, as
   * getRequirementCards gives them, while the closed card leaves out its badges.
   */
  requirements: ApplicationRequirementsRow | undefined;
  costRanking: SchoolRanking<'cost'> | null;
};

const { spacing } = lightTheme;
/**
 * Milliseconds, shared by the comparison card and the button. ThiingsCard has the same 180 and 150
 * written into it, so change them together or the rows of the open card drift apart.
 */
const REST = { expandDelay: 180, collapseDelay: 150 };

/** Closed: the deadline that matters. Open: all of them, and what has to be handed in. */
export function ApplicationDetailsMorphing({ isExpanded, requirements, costRanking }: Props) {
  // When false, the whole open part is left out of the tree, not just folded.
  const canOpen = use(CanOpenContext);
  // One check serves all the bells in the list. The sheets it returns must be rendered for a
  // request to show up, so they stand at the end, outside both states, and stay mounted when the
  // card opens or closes.
  const { checkPushPermissions, permissionSheets } = usePushPermissionCheck();
  const deadlines = sortDeadlines(requirements);
  // Chosen from the same sorted list that the open card shows; with no dates it is undefined and
  // the closed card has only its badges.
  const hero = findHeroDeadline(deadlines);
  // The label needs a row to read from, hence the guard; when the label is empty the badge is
  // dropped.
  const essays = requirements && getEssayLabel(requirements);

  // The gap around the requirement cards shrinks to 0 along with them, since cards without height
  // would otherwise still be held apart and leave blank space in the closed card.
  return (
    <View style={styles.body}>
      {canOpen && (
        <>
          <MorphingWrapper isExpanded={isExpanded} expandDelay={120} collapseDelay={0}>
            <View style={styles.deadlines}>
              {deadlines.map((deadline) => (
                <Deadline key={deadline.type} size="sm" {...{ deadline, checkPushPermissions }} />
              ))}
            </View>
          </MorphingWrapper>
          <Separator isExpanded={isExpanded} marginVertical={spacing.md} />
          <Animated.View style={cssTransition('gap', { gap: isExpanded ? 1.5 * spacing.xs : 0 })}>
            {getRequirementCards(requirements).map((card) => (
              <ThiingsCard key={card.text} {...card} isExpanded={isExpanded} />
            ))}
            <ComparisonCard
              isExpanded={isExpanded}
              {...REST}
              ranking={costRanking}
              descriptionTemplate="{rank} most expensive out of {total} saved schools"
              polarity="negative"
            />
          </Animated.View>
          <Separator isExpanded={isExpanded} marginVertical={spacing.sm} />
          <MorphingWrapper isExpanded={isExpanded} {...REST}>
            <ButtonWithFloatingThiing label="Common app" onPress={() => void openInAppBrowser(COMMON_APP_URL)} />
          </MorphingWrapper>
        </>
      )}
      {!isExpanded && (
        <View style={styles.closed}>
          {hero && <Deadline size="lg" deadline={hero} />}
          {requirements && (
            <View style={styles.badges}>
              <PriorityBadge requirements={requirements} />
              {essays && <ThiingsBadge icon="stackOfPaper" label={essays} />}
            </View>
          )}
        </View>
      )}
      {permissionSheets}
    </View>
  );
}

/**
 * The minimum height gives the closed content room to spread its rows evenly. RollingDeadlineState
 * uses the same sum, so the two kinds of card match in height.
 */
const styles = StyleSheet.create(({ spacing: space }) => ({
  body: { minHeight: CARD_ACTUAL_HEIGHT - 32 },
  deadlines: { gap: space.sm, paddingTop: space.xs },
  closed: { flex: 1, justifyContent: 'space-evenly', gap: space.xs },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: space.xs },
}));
