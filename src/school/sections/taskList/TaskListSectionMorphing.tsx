/*
 * Draws the body of the task list card in both states and animates between them. Title and button
 * stand on top; below them the short and the full list are mounted together where the card can
 * open, and isExpanded decides which one has height, opacity and touch. One call of useTaskList
 * feeds both, so a tick in one shows in the other. The delays come from a table with one set for
 * each direction, except those of the full list, which stand beside it.
 */
import { router } from 'expo-router';
import { use } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { cssTransition } from '@/design/motion/cssTransition';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { CanOpenContext } from '@/school/cards/CanOpenContext';
import { ClosedCardTitle } from '../ClosedCardTitle';
import type { SectionTiming } from '../SectionTiming';
import { CollapsedTaskList } from './CollapsedTaskList';
import { ExpandedTaskList } from './ExpandedTaskList';
import { MorphingTaskListCTA } from './MorphingTaskListCTA';
import { useTaskList } from './useTaskList';

type Part = 'titleTranslate' | 'taskListCTATransform' | 'taskListCTAMorph' | 'taskListCTAContent' | 'collapsedContent';

/**
 * Times are in milliseconds. On opening, the button's transform starts at 0, its morph at 200 and
 * its content at 400. On closing the order is reversed: content at 150, morph at 200, transform at
 * 250.
 */
const TIMING: SectionTiming<Part> = {
  duration: 600,
  timing: 'linear',
  expandDelay: {
    titleTranslate: 0,
    taskListCTATransform: 0,
    taskListCTAMorph: 200,
    taskListCTAContent: 400,
    collapsedContent: 0,
  },
  collapseDelay: {
    titleTranslate: 250,
    taskListCTATransform: 250,
    taskListCTAMorph: 200,
    taskListCTAContent: 150,
    collapsedContent: 150,
  },
};

const { spacing, colors } = lightTheme;
/** Title and lists move a little slower than the others. */
const DURATION = 700;

/** Closed: the next two tasks. Open: all of them, to tick. */
export function TaskListSectionMorphing({ isExpanded }: { isExpanded: boolean }) {
  // While this is false the full list isn't mounted at all, so no cards are built for it.
  const canOpen = use(CanOpenContext);
  // emptyText is undefined when there are tasks, but also while they have neither arrived nor
  // failed, so the card then shows neither rows nor a message. checklistId can be missing too; the
  // button then opens the tasks page without a filter.
  const { tasks, emptyText, checklistId, onTaskChanged } = useTaskList();
  // isExpanded already names the state being moved to, so this is the set for the move about to
  // start: the title waits 0 when opening and 250 when closing.
  const delays = isExpanded ? TIMING.expandDelay : TIMING.collapseDelay;

  // A list at height 0 is still mounted, so pointerEvents and aria-hidden have to take it away
  // from touch and screen readers as well, and overflow clips its rows while the height changes.
  // On opening, the short list leaves at once and the full one follows after 120; on closing, the
  // full one leaves at once and the short one returns after 150.
  return (
    <View style={styles.body}>
      <View style={styles.headerRoom} />
      <ClosedCardTitle
        title="Task List"
        height={42}
        lift={58}
        isExpanded={isExpanded}
        transition={{ delay: delays.titleTranslate, duration: DURATION }}
      >
        <NovariText
          type="body"
          size="sm"
          weight="medium"
          color={colors.brand.lightPurple}
          numberOfLines={1}
          adjustsFontSizeToFit
          style={styles.subtitle}
        >
          School Application Upcoming Tasks
        </NovariText>
      </ClosedCardTitle>
      <MorphingTaskListCTA
        isExpanded={isExpanded}
        onPress={() =>
          router.navigate({ pathname: '/my-tasks', params: checklistId ? { filterChecklistId: checklistId } : {} })
        }
        transitionConfig={{
          duration: TIMING.duration,
          timing: TIMING.timing,
          delays: {
            transform: delays.taskListCTATransform,
            layout: delays.taskListCTAMorph,
            content: delays.taskListCTAContent,
          },
        }}
      />
      <Animated.View
        aria-hidden={isExpanded}
        style={[
          { overflow: 'hidden', pointerEvents: isExpanded ? 'none' : 'auto' },
          cssTransition(
            ['marginTop', 'height', 'opacity', 'transform'],
            {
              marginTop: isExpanded ? 0 : spacing.md,
              height: isExpanded ? 0 : 'auto',
              opacity: isExpanded ? 0 : 1,
              transform: [{ translateX: isExpanded ? -10 : 0 }, { translateY: isExpanded ? 15 : 0 }],
            },
            { delay: delays.collapsedContent, duration: DURATION },
          ),
        ]}
      >
        {emptyText && <NoTasks text={emptyText} />}
        <CollapsedTaskList tasks={tasks} onTaskChanged={onTaskChanged} />
      </Animated.View>
      {canOpen && (
        <Animated.View
          aria-hidden={!isExpanded}
          style={[
            { overflow: 'hidden', pointerEvents: isExpanded ? 'auto' : 'none' },
            cssTransition(
              ['height', 'opacity'],
              { height: isExpanded ? 'auto' : 0, opacity: isExpanded ? 1 : 0 },
              { delay: isExpanded ? 120 : 0, duration: DURATION },
            ),
          ]}
        >
          {emptyText && <NoTasks text={emptyText} />}
          <ExpandedTaskList tasks={tasks} onTaskChanged={onTaskChanged} />
        </Animated.View>
      )}
    </View>
  );
}

/**
 * Stands inside the wrapper of each list, so the message fades and folds together with it.
 */
const NoTasks = ({ text }: { text: string }) => (
  <NovariText type="body" size="sm" weight="regular" color={colors.neutrals[500]} style={styles.noTasks}>
    {text}
  </NovariText>
);

const styles = StyleSheet.create((theme) => ({
  body: { paddingTop: theme.spacing.xs },
  headerRoom: { height: 25, marginBottom: theme.spacing.xs },
  subtitle: { flexShrink: 1 },
  noTasks: { padding: theme.spacing.xs },
}));
