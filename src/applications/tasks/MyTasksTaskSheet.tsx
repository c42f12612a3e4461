/*
 * Presents a form in a sheet to create, change or delete a task. Opening the sheet with a task
 * edits it, and without one starts a new task. The values start from the task or from an earlier
 * save that failed, are checked against taskSchema, and go to the back end through toTaskInput.
 * Failed values are kept in a set that belongs to the outer component, because the editor is gone
 * once the sheet has closed. A save is awaited before the sheet closes, whereas a deletion closes
 * it at once.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { type ReactNode, type Ref, useEffect, useState } from 'react';
import { Controller, FormProvider, useForm } from 'react-hook-form';
import { Pressable, View } from 'react-native';
import Toast from 'react-native-toast-message';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariDatePicker } from '@/design/fields/NovariDatePicker';
import { NovariInputV2Controlled } from '@/design/fields/NovariInputV2Controlled';
import { Sheet, SheetFoot, type SheetHandle } from '@/design/sheets/Sheet';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { useKeyboardState } from '@/platform/keyboard';
import type { PortalTask } from '@/services/applications/PortalTask';
import {
  useCreateTaskMutation,
  useUpdateTaskMutation,
  useUpdateTasksMutation,
} from '@/services/applications/taskQueries';
import { ExpectedEffortSelector } from './ExpectedEffortSelector';
import { type TaskForm, taskSchema, toTaskForm, toTaskInput } from './taskForm';
import { SchoolPicker, TagPicker } from './taskPickers';

const { error: red, neutrals } = lightTheme.colors;

/**
 * What present takes: the task to edit, or an empty object for a new one.
 */
type Data = { task?: PortalTask };
export type MyTasksTaskSheetHandle = SheetHandle<Data>;

type Props = {
  ref?: Ref<MyTasksTaskSheetHandle>;
  /** A new task is on its way to the back end. */
  onCreate: (saving: Promise<unknown>) => void;
};

/** For a new task, or for one that the student wants to change. */
export function MyTasksTaskSheet({ ref, onCreate }: Props) {
  // Made once and then changed in place, which causes no render. None is needed, as an editor
  // reads it only when it mounts. The values last as long as this component and are not stored
  // anywhere.
  const [unsaved] = useState(() => new Set<TaskForm>());
  return (
    <Sheet<Data> ref={ref}>
      {({ task }, close) => <TaskEditor task={task} unsaved={unsaved} onCreate={onCreate} onClose={close} />}
    </Sheet>
  );
}

type EditorProps = Pick<Props, 'onCreate'> & {
  task?: PortalTask;
  /** What couldn't be saved: it stands in the form again the next time, and only then. */
  unsaved: Set<TaskForm>;
  onClose: () => void;
};

function TaskEditor({ task, unsaved, onCreate, onClose }: EditorProps) {
  // Undefined for a new task. This is what tells creating from editing in the rest of the editor.
  const taskId = task?.task_id;
  // Looks for failed values with the same id. For a new task both ids are undefined, so they match
  // too, and a failed new task comes back when the next one is started. The state keeps this
  // object for the editor's whole life, even if the task prop changes meanwhile.
  const [start] = useState(() => [...unsaved].find(({ task_id }) => task_id === taskId) ?? toTaskForm(task));
  // Removed in an effect and not while reading, since React may run a state initialiser twice and
  // the second run would find nothing. The set compares by identity, so this does nothing when the
  // start came from toTaskForm.
  useEffect(() => void unsaved.delete(start), [unsaved, start]);
  const form = useForm<TaskForm>({ resolver: zodResolver(taskSchema), defaultValues: start });
  const { mutateAsync: createTask } = useCreateTaskMutation();
  const { mutateAsync: updateTask } = useUpdateTaskMutation();
  // True until the async callback of save has finished. It turns off both buttons, so a second
  // press can't send the task twice or delete it halfway through a save.
  const { isSubmitting } = form.formState;
  const { height: keyboardHeight } = useKeyboardState();

  // The callback runs only with values that the schema accepts, so the title is already trimmed.
  // If something is invalid, the errors go to the fields, nothing is sent and the sheet stays
  // open.
  const save = form.handleSubmit(async (values) => {
    // Not awaited yet, because the promise itself is needed on the next line.
    const saving = (taskId ? updateTask : createTask)(toTaskInput(values));
    // Handed over before the wait, so the screen can follow the new task while it is still being
    // saved. An edited task is in the list already and needs none of this.
    if (!taskId) onCreate(saving);
    try {
      await saving;
    } catch (error) {
      console.error('error', error);
      // These values carry the task_id they started with, by which the next editor finds them. The
      // set outlives this editor, so they are kept even if the sheet was closed during the save.
      unsaved.add(values);
      Toast.show({ type: 'error', text1: "We couldn't save your task. Please try again." });
    }
    // Reached after a failure too, as the catch doesn't throw again. The toast tells of the
    // failure, and the kept values fill the form next time.
    onClose();
  });

  return (
    <FormProvider {...form}>
      <View style={styles.content}>
        <View style={styles.header}>
          <NovariText type="body" size="lg" weight="bold" role="heading">
            {taskId ? 'Edit Task' : 'Create New Task'}
          </NovariText>
          <Pressable role="button" aria-label="Close" hitSlop={12} onPress={onClose}>
            <IconIndex.v2.Close width={22} height={22} color={neutrals[600]} />
          </Pressable>
        </View>
        <NovariInputV2Controlled name="title" label="Task Title" />
        <Controller
          name="school_inun"
          render={({ field }) => <SchoolPicker initialValue={field.value} onChange={field.onChange} />}
        />
        <Field label="Deadline">
          <Controller
            name="deadline"
            render={({ field }) => <NovariDatePicker value={field.value} onChange={field.onChange} />}
          />
        </Field>
        <Controller
          name="tag"
          render={({ field }) => <TagPicker initialValue={field.value} onChange={field.onChange} />}
        />
        <Field label="Expected Effort">
          <Controller
            name="expected_effort"
            render={({ field }) => <ExpectedEffortSelector value={field.value} onChange={field.onChange} />}
          />
        </Field>
        <SheetFoot>
          <View style={[styles.buttons, keyboardHeight > 0 && styles.row]}>
            <NovariButton
              type="primary"
              size="xl"
              title="Save"
              disabled={isSubmitting}
              containerStyle={styles.button}
              onPress={() => void save()}
            />
            {taskId && <DeleteButton taskId={taskId} disabled={isSubmitting} onClose={onClose} />}
          </View>
        </SheetFoot>
      </View>
    </FormProvider>
  );
}

/**
 * Gives a visible caption and a group name to the date picker and the effort selector, which get
 * no label as a prop here.
 */
const Field = ({ label, children }: { label: string; children: ReactNode }) => (
  <View role="group" aria-label={label} style={styles.field}>
    <NovariText type="body" size="md" weight="medium" style={styles.label}>
      {label}
    </NovariText>
    {children}
  </View>
);

/**
 * Takes two presses: the first only changes the title to a question, the second deletes. The
 * question stays until the editor unmounts, so closing the sheet is the way to take it back.
 */
function DeleteButton({ taskId, disabled, onClose }: { taskId: string; disabled: boolean; onClose: () => void }) {
  const [isSure, setIsSure] = useState(false);
  // the sheet is gone when the answer comes: only these callbacks still hear of it
  const { mutate: updateTasks, isPending } = useUpdateTasksMutation({
    onSuccess: () => Toast.show({ type: 'error', text1: 'Novari', text2: 'Task Deleted' }),
    onError: () => Toast.show({ type: 'error', text1: "We couldn't delete your task. Please try again." }),
  });

  const press = () => {
    if (!isSure) return setIsSure(true);
    // Sent before closing, and the sheet doesn't wait for the answer.
    updateTasks({ taskIds: [taskId], action: 'delete' });
    onClose();
  };
  return (
    <NovariButton
      type="secondary"
      color="gray"
      size="xl"
      title={isSure ? 'Are you sure?' : 'Delete Task'}
      disabled={disabled || isPending}
      IconTrailing={RedTrash}
      textStyle={{ color: red[500] }}
      containerStyle={(pressed) => [styles.button, pressed && { backgroundColor: red[50], borderColor: red[500] }]}
      onPress={press}
    />
  );
}

/**
 * Defined outside the button, so it remains the same component type between renders and the icon
 * isn't mounted anew.
 */
const RedTrash = () => <IconIndex.v2.Trash width={20} height={20} color={red[500]} />;

/**
 * The buttons stand one below the other until the keyboard opens, then share a row, where flexGrow
 * lets them fill the width.
 */
const styles = StyleSheet.create(({ spacing }) => ({
  content: { gap: spacing.sm, paddingHorizontal: spacing.sm },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  buttons: { gap: spacing.xs },
  // above a keyboard, one below the other would hide the suggestions of a small phone
  row: { flexDirection: 'row' },
  button: { flexGrow: 1 },
  field: { gap: 1.5 * spacing.xxs },
  label: { marginLeft: spacing.xs },
}));
