/*
 * Asks for the place of study with a group of radio options, some of which open details, and a
 * checkbox about studying abroad. The form is read from the profile once; after that each input
 * replaces it with a changed copy, and the answer is worked out from it on each render. The button
 * hands that answer and the checkbox's value to `useHandOver`. The map sheet is opened through a
 * ref, and what is marked on it reaches the form on confirming.
 */
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import Animated, { LinearTransition } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { NovariCheckbox } from '@/inputs/checkbox/NovariCheckbox';
import { PickRegionBottomSheet, type PickRegionHandle } from '@/inputs/regions/PickRegionBottomSheet';
import { useOnboardingAnswer } from '@/onboarding/useOnboardingAnswer';
import type { OnboardingQuestionProps } from '../OnboardingQuestionProps';
import { QuestionButton } from '../parts/QuestionButton';
import { ScrollingQuestion } from '../parts/QuestionPage';
import { useHandOver } from '../parts/useHandOver';
import { ProximityOptionItem } from './ProximityOptionItem';
import { CloseToHomeContent, MapPickerContent } from './proximityDetails';
import { chooseOption, getProximityAnswer, type ProximityOption, readProximityForm } from './proximityForm';

const TITLE = 'Where do you want to study?';

export function OqWhereYouWantToStudy({ handleNext, setHeader, isEditing }: OnboardingQuestionProps) {
  const { getProfile } = useOnboardingAnswer();
  const [form, setForm] = useState(() => readProximityForm(getProfile()));
  const map = useRef<PickRegionHandle>(null);
  // Not a state of its own, so it can't drift from the form. With the map chosen and no states yet
  // it is undefined, and that disables the button.
  const answer = getProximityAnswer(form);
  const main = { questionKey: 'school_proximity', answer };
  // `main` also stands among the further answers: those are saved first, in one call, and
  // `handleNext` gets the main one after that has succeeded. Without `goesOn`, a failed save keeps
  // the student on this page.
  const handOver = useHandOver('OqWhereYouWantToStudy', { handleNext }, main, [
    main,
    { questionKey: 'international_program', answer: form.international },
  ]);

  useEffect(() => {
    const subtitle = "Tell me where you'd like to attend college.";
    setHeader({ mode: 'tiko-with-match', bubble: { title: TITLE, subtitle } });
  }, [setHeader]);

  // Pressing the option that is already chosen sets the same form object again, so its distance or
  // states stay.
  const choiceOf = (option: ProximityOption) => ({
    selected: form.option === option,
    onPress: () => setForm(chooseOption(form, option)),
  });

  return (
    <>
      <ScrollingQuestion
        footer={<QuestionButton isEditing={isEditing} disabled={!answer} onPress={() => void handOver()} />}
      >
        <View role="radiogroup" aria-label={TITLE} style={styles.options}>
          <ProximityOptionItem label="Close to home" icon="home" {...choiceOf('closeToHome')}>
            <CloseToHomeContent value={form.distance} onChange={(distance) => setForm({ ...form, distance })} />
          </ProximityOptionItem>
          <ProximityOptionItem label="Let me pick from a map" icon="trailMap" {...choiceOf('mapPick')}>
            <MapPickerContent states={form.states} onOpenPicker={() => map.current?.present(form.states)} />
          </ProximityOptionItem>
          <ProximityOptionItem label="I'm open to wherever" icon="sunnyDay" {...choiceOf('openToWherever')} />
        </View>
        <Animated.View layout={LinearTransition.duration(300)}>
          <NovariCheckbox
            label="I am also interested in attending colleges outside of the United States"
            selected={form.international}
            onChange={(international) => setForm({ ...form, international })}
          />
        </Animated.View>
      </ScrollingQuestion>
      <PickRegionBottomSheet
        ref={map}
        onConfirmPress={(states) => {
          map.current?.close();
          // The sheet hands back states with a `selected` mark. The marked ones are kept as name
          // and region alone, the shape that the form and the stored answer share. If none is
          // marked, the list becomes empty and the map option has no answer again.
          const chosen = states.filter(({ selected }) => selected);
          setForm({ ...form, states: chosen.map(({ name, region }) => ({ name, region })) });
        }}
      />
    </>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({ options: { gap: spacing.sm } }));
