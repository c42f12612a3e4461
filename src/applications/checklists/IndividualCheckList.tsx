/*
 * Shows one checklist as two blocks, open tasks above completed ones, and lets the student add a
 * task in place. Ticks and new tasks go up through the two callbacks together with the checklist's
 * id. Nothing here changes the list itself, so a task moves to the other block only when the
 * parent hands down a new checkList. The button at the bottom has two roles, switched by isAdding:
 * it opens the input row, then saves what was typed. Closing the keyboard ends adding as well,
 * through useEndWithKeyboard.
 */
import { type ComponentRef, type ReactNode, useEffect, useRef, useState } from 'react';
import { ScrollView, TextInput, View } from 'react-native';
import Animated, { LinearTransition, ZoomIn, ZoomOut } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { FontIndex } from '@/design/text/FontIndex';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { haptics } from '@/platform/haptics';
import { useKeyboardState } from '@/platform/keyboard';
import { checkListUtils } from '@/services/applications/checkListUtils';
import type { SortedTask, UserChecklist } from '@/services/applications/UserChecklist';
import { useGetUserQuery } from '@/services/user/useGetUserQuery';
import { CheckListCheckbox } from './CheckListCheckbox';

/**
 * Read once when the module loads, from the light theme alone.
 */
const { brand, neutrals } = lightTheme.colors;

type Props = {
  checkList: UserChecklist;
  onTaskChanged: (checklistId: string, taskId: string, completed: boolean) => void;
  onAddTask: (checklistId: string, title: string) => void;
};

/** One checklist with all its tasks, and room for the student's own. */
export function IndividualCheckList({ checkList, onTaskChanged, onAddTask }: Props) {
  const { data: user } = useGetUserQuery();
  const [isAdding, setIsAdding] = useState(false);
  // Kept apart from isAdding because the two end at different moments: save resets both, the
  // keyboard only the flag.
  const [newTaskName, setNewTaskName] = useState('');
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  useEndWithKeyboard(isAdding, () => setIsAdding(false));

  // Both filters keep the order of sortedTaskStatus, and each task lands in exactly one of them:
  // completed flags of true, false, false give two open tasks and one done.
  const open = checkList.sortedTaskStatus.filter(({ completed }) => !completed);
  const done = checkList.sortedTaskStatus.filter(({ completed }) => completed);
  // The two blocks are different parents, so a task that changes its state is unmounted in one and
  // mounted in the other: it zooms out there and in here. While a task is being added, the
  // checkboxes are disabled.
  const showTask = ({ taskId, completed }: SortedTask) => (
    <Animated.View key={taskId} entering={ZoomIn} exiting={ZoomOut} layout={LinearTransition}>
      <CheckListCheckbox
        size="large"
        checked={completed}
        disabled={isAdding}
        label={checkListUtils.findTaskNameByTaskId(checkList, taskId)}
        onPress={() => onTaskChanged(checkList.checklist_id, taskId, !completed)}
      />
    </Animated.View>
  );

  // The input row is the first thing in the scroll view, so a list that was scrolled down has to
  // return to the top, or the student would type out of sight.
  const startAdding = () => {
    list.current?.scrollTo({ y: 0, animated: true });
    setIsAdding(true);
  };
  const save = () => {
    // The button is disabled for an empty name, but the keyboard's submit key calls save as well,
    // so the check is needed here too.
    if (!newTaskName) return;
    onAddTask(checkList.checklist_id, newTaskName);
    haptics.success();
    setIsAdding(false);
    setNewTaskName('');
  };

  return (
    <View style={styles.page}>
      <NovariText type="body" size="xl" weight="bold" role="heading" color={brand.solidBlack}>
        {checkList.title}
      </NovariText>
      <NovariText type="body" size="md" weight="regular" color={neutrals[600]}>
        {`${checkList.description} - swipe to see your other checklists!`}
      </NovariText>
      <ScrollView
        ref={list}
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={styles.fill}
        contentContainerStyle={styles.blocks}
      >
        {(open.length > 0 || isAdding) && (
          <Block title="To-do" line="Get these done! It'll feel good and prepare you well">
            {isAdding && (
              <View style={styles.newTask}>
                <IconIndex.v2.CheckboxEmpty width={20} height={20} color={brand.darkPurple} />
                <TextInput
                  autoFocus
                  aria-label="New task"
                  value={newTaskName}
                  onChangeText={setNewTaskName}
                  onSubmitEditing={save}
                  style={styles.input}
                />
              </View>
            )}
            {open.map(showTask)}
          </Block>
        )}
        {done.length > 0 && (
          <Block
            title="Completed"
            line={`Nice job${user?.first_name ? `, ${user.first_name}` : ''}! You're a rockstar`}
          >
            {done.map(showTask)}
          </Block>
        )}
      </ScrollView>
      <NovariButton
        type="secondary"
        color="color"
        size="xl"
        title={isAdding ? 'Save' : 'Add Task'}
        disabled={isAdding && !newTaskName}
        onPress={isAdding ? save : startAdding}
      />
    </View>
  );
}

/** Who puts the keyboard away is done adding; what was typed waits for the next time. */
function useEndWithKeyboard(isActive: boolean, onEnd: () => void) {
  const { isOpen } = useKeyboardState();
  const wasOpen = useRef(false);
  // Runs after every render, as it has no dependency list, and compares before it overwrites
  // wasOpen. When adding starts, the keyboard is still closed and wasOpen is false, so nothing
  // happens. Then it opens and wasOpen becomes true, and only the next change to closed calls
  // onEnd. Without wasOpen the input row would vanish before the keyboard had come up.
  useEffect(() => {
    if (isActive && wasOpen.current && !isOpen) onEnd();
    wasOpen.current = isOpen;
  });
}

/**
 * The layout transition on the wrapper lets a whole block glide to its new place when the one
 * above it grows, shrinks or goes away.
 */
function Block({ title, line, children }: { title: string; line: string; children: ReactNode }) {
  return (
    <Animated.View layout={LinearTransition}>
      <NovariText type="body" size="lg" weight="bold" role="heading" color={brand.solidBlack}>
        {title}
      </NovariText>
      <NovariText type="body" size="sm" weight="regular" color={neutrals[600]}>
        {line}
      </NovariText>
      <View style={styles.tasks}>{children}</View>
    </Animated.View>
  );
}

/**
 * fill takes the height that the headings and the button leave over, so the tasks scroll while the
 * button stays in view.
 */
const styles = StyleSheet.create(({ spacing }) => ({
  fill: { flex: 1 },
  page: { flex: 1, gap: spacing.xs, paddingHorizontal: spacing.sm },
  blocks: { gap: spacing.md, paddingVertical: spacing.xs },
  tasks: { gap: spacing.xxs, paddingTop: spacing.xs },
  newTask: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  input: {
    flex: 1,
    height: 48,
    fontFamily: FontIndex.DMSans.Medium_500,
    fontSize: 16,
    color: brand.darkPurple,
    backgroundColor: 'transparent',
    // the cursor tells enough
    _web: { outlineStyle: 'none' },
  },
}));
