/*
 * Lets the student pick a stage for one saved school and save it, or clear what was saved. The
 * opener passes the school's row through the sheet handle; the sheet hands it to its content,
 * which holds the pick in local state until Save or Clear sends it off. Either way the sheet
 * closes once the request has ended, and a failure is told in a toast.
 */
import { type Ref, useState } from 'react';
import { Pressable, View } from 'react-native';
import Animated from 'react-native-reanimated';
import Toast from 'react-native-toast-message';
import { StyleSheet } from 'react-native-unistyles';
import { cssTransition } from '@/design/motion/cssTransition';
import { Sheet, SheetFoot, type SheetHandle } from '@/design/sheets/Sheet';
import { SheetButtons } from '@/design/sheets/SheetButtons';
import { NovariAnimatedText } from '@/design/text/NovariAnimatedText';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import {
  useClearApplicationProgressMutation,
  useUpdateApplicationStatusMutation,
} from '@/services/applications/applicationStatusQueries';
import { type ApplicationProgress, applicationProgresses } from '@/services/applications/SavedSchoolApplicationStatus';

const { brand, neutrals } = lightTheme.colors;

type Data = { row: { name: string; entityId: string; applicationStatus?: ApplicationProgress | null } };
/**
 * Presenting the sheet takes a row along, since name, id and current stage all come from it and
 * not from props.
 */
export type UpdateApplicationProgressHandle = SheetHandle<Data>;

/** Where the student notes how far the application to a saved school has come. */
export function UpdateApplicationProgressBottomSheet({ ref }: { ref?: Ref<UpdateApplicationProgressHandle> }) {
  return (
    <Sheet<Data> ref={ref}>
      {({ row }, close) => (
        <View style={styles.content}>
          <NovariText type="body" size="lg" weight="regular" role="heading" style={styles.question}>
            {'What stage of the application process are you on for\n'}
            <NovariText type="body" size="lg" weight="bold">
              {`${row.name}?`}
            </NovariText>
          </NovariText>
          <UpdateApplicationProgressContent
            defaultValue={row.applicationStatus ?? null}
            inunId={row.entityId}
            onClose={close}
          />
        </View>
      )}
    </Sheet>
  );
}

type ContentProps = { defaultValue: ApplicationProgress | null; inunId: string; onClose: () => void };

function UpdateApplicationProgressContent({ defaultValue, inunId, onClose }: ContentProps) {
  // defaultValue counts only when the content mounts. A later change of the saved status doesn't
  // move the pick, and a pick isn't stored until Save.
  const [progress, setProgress] = useState(defaultValue);
  const update = useUpdateApplicationStatusMutation({ onError: tellStatusFailed });
  const clear = useClearApplicationProgressMutation({ onError: tellStatusFailed });
  // Both buttons share this. Without a pick there is nothing to save, and Clear waits for one too.
  // While either request runs both are off, so a second press can't send again and a save can't
  // overlap a clear.
  const isDisabled = progress === null || update.isPending || clear.isPending;
  // onSettled runs after success and failure alike, so the sheet also closes when the request
  // failed. The toast from onError is then what tells the student that nothing was saved.
  const afterwards = { onSettled: onClose };

  return (
    <>
      <View role="radiogroup" aria-label="Stage" style={styles.stages}>
        {applicationProgresses.map((stage) => (
          <Stage key={stage} name={stage} isChosen={stage === progress} onPress={() => setProgress(stage)} />
        ))}
      </View>
      <SheetFoot>
        <SheetButtons
          left={{ title: 'Clear', disabled: isDisabled, onPress: () => clear.mutate(inunId, afterwards) }}
          right={{
            title: 'Save',
            disabled: isDisabled,
            // progress can't be null here, as the button is disabled until a stage is picked.
            onPress: () => update.mutate({ inunId, applicationStatus: { progress } }, afterwards),
          }}
        />
      </SheetFoot>
    </>
  );
}

/**
 * Takes no arguments, so it can be handed over as an onError callback as it is.
 */
export function tellStatusFailed(): void {
  Toast.show({ type: 'error', text1: "We couldn't save your application status. Please try again." });
}

function Stage({ name, isChosen, onPress }: { name: string; isChosen: boolean; onPress: () => void }) {
  // Worked out on each render and given to cssTransition as the target, so a change of isChosen
  // fades the box from the old colours to the new.
  const colors = {
    backgroundColor: isChosen ? neutrals[50] : brand.white,
    borderColor: isChosen ? brand.boldPurple : neutrals[200],
  };
  // Runs for the same 300 ms as the box, so that text, border and background arrive together.
  const ink = { color: isChosen ? brand.lightPurple : brand.solidBlack };
  return (
    <Pressable role="radio" aria-checked={isChosen} onPress={onPress}>
      <Animated.View style={[box, cssTransition(['backgroundColor', 'borderColor'], colors, { duration: 300 })]}>
        <NovariAnimatedText
          type="body"
          size="md"
          weight="regular"
          style={cssTransition('color', ink, { duration: 300 })}
        >
          {name}
        </NovariAnimatedText>
      </Animated.View>
    </Pressable>
  );
}

const { radius, spacing } = lightTheme;
const box = { padding: spacing.sm, borderWidth: 1, borderRadius: radius.mdlg } as const;
const styles = StyleSheet.create((theme) => ({
  content: { gap: theme.spacing.md, paddingHorizontal: theme.spacing.sm, paddingTop: theme.spacing.xs },
  question: { textAlign: 'center' },
  stages: { gap: theme.spacing.xs },
}));
