import { router } from 'expo-router';
import { use } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { cssTransition } from '@/design/motion/cssTransition';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { CanOpenContext } from '@/school/cards/CanOpenContext';
import { MorphingCallToAction } from '@/school/cards/MorphingCallToAction';
import type { SectionTiming } from '../SectionTiming';
import { CollapsedTaskList } from './CollapsedTaskList';
import { ExpandedTaskList } from './ExpandedTaskList';
import { useTaskList } from './useTaskList';

type Part = 'titleTranslate' | 'taskListCTATransform' | 'taskListCTAMorph' | 'taskListCTAContent' | 'collapsedContent';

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
/** Of the title with the line below it. The button above them counts on it. */
const TITLE_HEIGHT = 42;
/** How far they move up when the frame's title takes their place. */
const TITLE_LIFT = 58;

/** Closed: the next two tasks. Open: all of them, to tick. */
export function TaskListSectionMorphing({ isExpanded }: { isExpanded: boolean }) {
  const canOpen = use(CanOpenContext);
  const { tasks, hasNoTasks, checklistId, onTaskChanged } = useTaskList();
  const delays = isExpanded ? TIMING.expandDelay : TIMING.collapseDelay;

  return (
    <View style={styles.body}>
      <View style={styles.headerRoom} />
      <Animated.View
        style={[
          { height: TITLE_HEIGHT, maxWidth: 220, paddingHorizontal: spacing.xs },
          cssTransition(
            ['transform', 'marginBottom', 'opacity'],
            {
              transform: [{ translateY: isExpanded ? -TITLE_LIFT : 0 }],
              marginBottom: isExpanded ? spacing.xs - TITLE_LIFT : spacing.xs,
              opacity: isExpanded ? 0 : 1,
            },
            { delay: delays.titleTranslate, duration: DURATION },
          ),
        ]}
      >
        <NovariText
          role="heading"
          type="body"
          size="lg"
          weight="bold"
          numberOfLines={1}
          adjustsFontSizeToFit
          style={styles.title}
        >
          Task List
        </NovariText>
        <NovariText
          type="body"
          size="sm"
          weight="medium"
          color={colors.brand.lightPurple}
          numberOfLines={1}
          adjustsFontSizeToFit
          style={styles.title}
        >
          School Application Upcoming Tasks
        </NovariText>
      </Animated.View>
      <MorphingCallToAction
        title="View All Tasks"
        description={'Check all your pending and\ncompleted tasks for this school'}
        picture="toDoList"
        lift={92}
        height={90}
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
        {hasNoTasks && <NoTasks />}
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
          {hasNoTasks && <NoTasks />}
          <ExpandedTaskList tasks={tasks} onTaskChanged={onTaskChanged} />
        </Animated.View>
      )}
    </View>
  );
}

const NoTasks = () => (
  <NovariText type="body" size="sm" weight="regular" color={colors.neutrals[500]} style={styles.noTasks}>
    There is nothing to do for this school yet.
  </NovariText>
);

const styles = StyleSheet.create((theme) => ({
  body: { paddingTop: theme.spacing.xs },
  headerRoom: { height: 25, marginBottom: theme.spacing.xs },
  title: { flexShrink: 1 },
  noTasks: { padding: theme.spacing.xs },
}));
