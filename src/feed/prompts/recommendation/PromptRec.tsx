/*
 * Shows one recommended school or institution and carries out the student's answer to it. A press
 * first stores the decision, then refreshes the decisions query, then tells the student, and only
 * after that captures the intent for the feed. If storing fails, the promise rejects and the later
 * steps don't run. Tutorial cards skip all of this and only move the tutorial on. What the card
 * shows as saved or dismissed is worked out from the stored decisions and the prompt's own
 * response.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { View } from 'react-native';
import Toast from 'react-native-toast-message';
import { StyleSheet } from 'react-native-unistyles';
import { useCTikoService } from '@/assistant/useCTikoService';
import { BrazeCustomEvents } from '@/core/analytics/BrazeCustomEvents';
import { LottieSpinner } from '@/design/surfaces/LottieSpinner';
import { useExploreTutorialOptional } from '@/explore/tutorial/ExploreTutorialProvider';
import { isTutorialMockPrompt } from '@/explore/tutorial/TUTORIAL_MOCK_PROMPTS';
import { crashReporting } from '@/platform/crashReporting';
import { haptics } from '@/platform/haptics';
import type { RecsEntity } from '@/services/entities/RecsEntity';
import type { Decision } from '@/services/prompts/decisions';
import { useGetDecisionsQuery } from '@/services/prompts/useGetDecisionsQuery';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import { useNavigateToSchoolProfile } from '@/services/schools/useNavigateToSchoolProfile';
import { useSaveSchoolMutation } from '@/services/schools/useSaveSchoolMutation';
import { grow } from '../../plainStyles';
import { InstitutionRecsCardWrapper } from '../../recommendations/InstitutionRecsCardWrapper';
import { RecsCardWrapper } from '../../recommendations/RecsCardWrapper';
import { useDismissSchoolMutation } from '../../recommendations/useDismissSchoolMutation';
import { TutorialTarget } from '../../tutorial/TutorialTarget';
import type { PromptCardProps, PromptIntent } from '../PromptCardProps';
import { usePromptData } from '../PromptContext';

/** A school or provider that was found for the student, to save or to dismiss. */
export function PromptRec({ promptState, onIntentCapture }: PromptCardProps) {
  const { prompt } = usePromptData();
  const { prompt_id: promptId, user_prompt_uuid } = prompt;
  // Only the first entity is used; an absent or empty list gives undefined.
  const rec = promptState.entity_payload?.[0];
  // Tells the report whether the payload was absent or was there without an entity.
  const hasEntityPayload = promptState.entity_payload !== undefined;
  // In an effect, so that a card without an entity is reported when it appears and not at every
  // render.
  useEffect(() => {
    if (rec) return;
    crashReporting.captureMessage('[PromptRec] Missing entity_payload - orphaned rec prompt', {
      level: 'warning',
      extra: { promptId, hasEntityPayload },
    });
  }, [rec, promptId, hasEntityPayload]);

  const tutorial = useExploreTutorialOptional();
  // writes nothing, even when the tutorial has just ended
  const isPractice = isTutorialMockPrompt(prompt);
  const decision = useDecision(rec?.entityId);
  const { save, dismiss } = useAnswers();

  // Records the answer in the prompt. `saved` and `dismissed` are always opposites, and the
  // matching like or dislike goes along, so a save yields saved true, dismissed false and
  // 'IMPORTANT'.
  const answerWith = (intentType: PromptIntent['intentType'], saved: boolean) =>
    onIntentCapture({
      promptId,
      user_prompt_uuid,
      intentType,
      userResponse: { saved, dismissed: !saved, reaction: saved ? 'IMPORTANT' : 'NOT_IMPORTANT' },
    });
  const onSave = async (item: RecsEntity) => {
    if (isPractice) {
      haptics.success();
      tutorial?.answerRecommendation('save');
      return;
    }
    // Must come before the intent: a rejected save leaves the prompt without an answer, so the
    // card doesn't claim one that wasn't stored.
    await save(item);
    answerWith('rec_save', true);
  };
  const onDismiss = async (item: RecsEntity) => {
    if (isPractice) {
      haptics.impact('soft');
      tutorial?.answerRecommendation('dismiss');
      return;
    }
    await dismiss(item);
    answerWith('rec_dismiss', false);
  };

  // Stands after all the hooks, whose number and order must be the same in every render.
  if (!rec) return <LottieSpinner />;
  // Shared by both wrappers. `as const` keeps '100%' and the other values as literal types when
  // the object is spread.
  const card = {
    index: 0,
    totalCards: 0,
    height: '100%',
    isPrompt: true,
    saved: decision === 'saved',
    dismissed: decision === 'dismissed',
    onSave,
    onDismiss,
  } as const;
  return (
    <View style={styles.page}>
      <TutorialTarget target="recCard" isWanted={tutorial?.currentStep?.id === 'congratulations'} style={grow}>
        {rec.entityType === 'school' ? (
          <RecsCardWrapper {...card} item={rec} infiniteCarousel onApplyPress={() => console.debug('apply')} />
        ) : (
          <InstitutionRecsCardWrapper {...card} item={rec} />
        )}
      </TutorialTarget>
    </View>
  );
}

/** How things are now, also when the student has saved or removed the school on another page. */
function useDecision(entityId = ''): Decision | undefined {
  const { user_response } = usePromptData().prompt;
  const { hasCoreDataSynced } = useNovariPowerSync();
  // The fallback 'none' means the list has loaded and holds no decision on this entity; undefined
  // means it hasn't loaded.
  const { data: known } = useGetDecisionsQuery({ select: (decisions) => decisions[entityId] ?? 'none' });

  // Other kinds of response have no `saved` field and are ignored here.
  const answer = user_response && 'saved' in user_response ? user_response : undefined;
  // A stored decision wins over the prompt's response. Without one, a dismissal in the response
  // still counts. A save counts only until the list has loaded and the core data has synced; from
  // then on 'none' means the school was removed, and the card shows no answer.
  if (known && known !== 'none') return known;
  if (answer?.dismissed) return 'dismissed';
  // on a new phone the feed is there before the list
  return answer?.saved && !(known && hasCoreDataSynced) ? 'saved' : undefined;
}

/** Both answers tell the student only of what was stored; when it wasn't, they say so and reject. */
function useAnswers() {
  const { sendMessage } = useCTikoService();
  const { navigateToSchoolProfile } = useNavigateToSchoolProfile();
  const saving = useSaveSchoolMutation();
  const dismissing = useDismissSchoolMutation();
  const queryClient = useQueryClient();
  // before the buttons can be pressed again they show the answer
  const showDecision = () => queryClient.invalidateQueries({ queryKey: useGetDecisionsQuery.getKey() });

  const say = (text: string) => sendMessage({ text, priority: 'immediate', showOnScreens: 'any', timeout: 4000 });
  const showToast = (text1: string, item: RecsEntity) =>
    Toast.show({
      type: 'base',
      text1,
      text2: 'click here to view more details',
      visibilityTime: 5000,
      onPress: () => {
        navigateToSchoolProfile(item);
        Toast.hide();
      },
    });
  // Tells the student and throws the error again. Without the throw, the `catch` below would turn
  // the failure into a success and the confirmation would follow.
  const reportFailure = (error: unknown) => {
    haptics.error();
    Toast.show({ type: 'error', text1: 'Something went wrong. Please try again.' });
    throw error;
  };

  const save = async (item: RecsEntity) => {
    // The defaults keep the word "undefined" out of the messages.
    const { entityId, name = '', short_name = '' } = item;
    await saving.mutateAsync({ entityIds: [entityId], source: 'INTERRUPTION' }).catch(reportFailure);
    await showDecision();
    BrazeCustomEvents.institutionSaved(entityId);
    say(`👍 We added ${name} to your school list`);
    showToast(`👍 We added ${short_name} to your school list`, item);
    haptics.success();
  };
  // Takes the same order as `save`: store, refresh, then analytics and messages. The long message
  // says the school stays in the feed for now, so a dismissal doesn't promise its removal.
  const dismiss = async (item: RecsEntity) => {
    const { entityId, short_name = '' } = item;
    await dismissing.mutateAsync([entityId]).catch(reportFailure);
    await showDecision();
    BrazeCustomEvents.matchDismissed(item);
    showToast(`You dismissed ${short_name}`, item);
    haptics.impact('soft');
    say(`Okay, we'll keep searching for your perfect fit and ${short_name} will stay in your Recs feed for now`);
  };
  return { save, dismiss };
}

const styles = StyleSheet.create(({ spacing }) => ({ page: { flex: 1, paddingHorizontal: spacing.xs } }));
