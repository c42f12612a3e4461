/*
 * Draws one collapsible section: a header with title and count that toggles it, then the first
 * cards and, if there are more, a link to the full list of that reaction. The look passed in sets
 * title, icon and colours, and the super likes also get their own card, background, explanation
 * and a total, and start out open. Whether the section is open and whether its cards were ever
 * built is state of its own. Rows and view belong to the parent, and a reaction changed on a card
 * travels back up through onReactionChanged.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { Pressable, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { cssTransition } from '@/design/motion/cssTransition';
import { Collapsible } from '@/design/surfaces/Collapsible';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import type { ReactionType } from '@/services/prompts/ReactionType';
import { buildQueryParams, type InterestView } from './interestView';
import { MyInterestsCard, MyInterestsSuperLikeCard } from './MyInterestsCard';
import type { InterestRow } from './mapPrompts';
import type { reactionLooks } from './reactionLooks';

type Props = {
  /**
   * reactionLooks exports the array but not the type of its entries, so the type is taken from an
   * element.
   */
  look: (typeof reactionLooks)[number];
  /**
   * Already filtered and sorted by the parent. The section cuts the list but doesn't reorder it,
   * so the cards on show are the first ones of the current view.
   */
  rows: readonly InterestRow[];
  /**
   * Needed only for the address of the full list. buildQueryParams takes domains and order from
   * it; the reaction travels as the segment.
   */
  view: InterestView;
  onReactionChanged: (prompt: InterestRow, reaction: ReactionType) => void;
};

/** So many show here, the others on a page of their own. */
const SHOWN = 25;
/** Only told: nobody is kept from giving more. */
const SUPER_LIKES = 5;
const { brand, neutrals, warning } = lightTheme.colors;

/** The cards of one reaction. */
export function MyInterestsSection({ look, rows, view, onReactionChanged }: Props) {
  // segment stands for the reaction in the address, because the reaction of skipped cards is
  // undefined; their segment is 'skip'.
  const { title, segment } = look;
  const isSuper = look.reaction === 'EXTRA_IMPORTANT';
  // The capital matters: JSX would take a lowercase name for a built-in element and not for this
  // variable.
  const Card = isSuper ? MyInterestsSuperLikeCard : MyInterestsCard;
  // isSuper counts on the first render only, after that the student decides. The parent drops a
  // section without rows, so one that empties and fills again is mounted anew and starts from this
  // value.
  const [isOpen, setIsOpen] = useState(isSuper);
  // the page opens sooner when closed sections have no cards yet
  const [hasCards, setHasCards] = useState(isSuper);

  // With 30 rows, 25 cards show and the footer says "Showing 25 of 30"; with exactly 25 there is
  // no footer. The header counts all rows either way.
  return (
    <View style={[styles.section, { backgroundColor: isSuper ? brand.lightBlue : brand.white }]}>
      <Pressable
        role="button"
        aria-label={`${title}, ${rows.length}`}
        aria-expanded={isOpen}
        onPress={() => {
          setIsOpen(!isOpen);
          // Set on the first press and never taken back: after closing, the cards stay in the
          // tree, so opening again doesn't build them anew.
          setHasCards(true);
        }}
        style={styles.header}
      >
        <NovariText type="body" size="lg" weight="bold" style={styles.title}>
          {title}
        </NovariText>
        <MyInterestsSectionHeaderIndicator look={look} length={rows.length} total={isSuper ? SUPER_LIKES : undefined} />
        <Animated.View
          style={cssTransition('transform', { transform: [{ rotate: isOpen ? '180deg' : '0deg' }] }, { duration: 300 })}
        >
          <IconIndex.ArrowDown color={neutrals[500]} />
        </Animated.View>
      </Pressable>
      {isSuper && (
        <NovariText type="body" size="sm" weight="regular">
          Superlikes are limited to ensure they reflect the most important aspects of your college experience and better
          recommendations.
        </NovariText>
      )}
      <Collapsible isOpen={isOpen}>
        <View style={styles.list}>
          {(hasCards ? rows.slice(0, SHOWN) : []).map((row) => (
            <Card key={row.promptId} prompt={row} onReactionChanged={onReactionChanged} />
          ))}
          {rows.length > SHOWN && (
            <View style={styles.footer}>
              <NovariText type="body" size="sm" weight="regular">{`Showing ${SHOWN} of ${rows.length}`}</NovariText>
              <Pressable
                role="link"
                aria-label={`View all ${title}`}
                hitSlop={12}
                onPress={() =>
                  router.navigate({
                    pathname: '/settings/interests/by-reaction/[reaction]',
                    params: { reaction: segment, ...buildQueryParams(view) },
                  })
                }
              >
                <NovariText type="body" size="sm" weight="bold" color={brand.boldPurple}>
                  View all
                </NovariText>
              </Pressable>
            </View>
          )}
        </View>
      </Collapsible>
    </View>
  );
}

/**
 * total is passed for super likes alone, and without it the bare number shows. The number isn't
 * capped: seven super likes read 7/5.
 */
type IndicatorProps = Pick<Props, 'look'> & { length: number; total?: number };

/** How many cards a section has. */
function MyInterestsSectionHeaderIndicator({ look: { Icon, ink, background }, length, total }: IndicatorProps) {
  return (
    <View style={[styles.count, { backgroundColor: background }]}>
      <Icon width={16} height={16} color={ink} />
      <NovariText type="body" size="sm" weight="bold" color={ink}>
        {length}
        {total !== undefined && (
          <NovariText type="body" size="sm" weight="bold" color={warning[200]}>
            {`/${total}`}
          </NovariText>
        )}
      </NovariText>
    </View>
  );
}

const styles = StyleSheet.create(({ radius, spacing }) => ({
  section: { gap: spacing.xs, padding: spacing.sm, borderRadius: radius.lg },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, minHeight: 32 },
  title: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
  count: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xxs,
    paddingHorizontal: spacing.xs,
    paddingVertical: spacing.xxs,
    borderRadius: radius.full,
  },
  list: { gap: spacing.xs, paddingTop: spacing.xxs },
  footer: { flexDirection: 'row', justifyContent: 'space-between', paddingTop: spacing.xxs },
}));
