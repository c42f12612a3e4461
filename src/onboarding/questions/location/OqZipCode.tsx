/*
 * Asks where the student lives, as a US zip code or as another country, and then which high school
 * they attend. The whole page works on one form state, filled once from the stored profile; each
 * field writes its own part back through change. Whether the place is valid decides both if the
 * button can be pressed and if the school field is there. A press hands over the answers worked
 * out from the current form and the profile as it was at opening.
 */
import { useEffect, useState } from 'react';
import { Pressable } from 'react-native';
import Animated, { FadeInDown, FadeOutUp, LinearTransition } from 'react-native-reanimated';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariInputV2 } from '@/design/fields/NovariInputV2';
import { cssTransition } from '@/design/motion/cssTransition';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { useOnboardingAnswer } from '@/onboarding/useOnboardingAnswer';
import type { OnboardingQuestionProps } from '../OnboardingQuestionProps';
import { QuestionButton } from '../parts/QuestionButton';
import { ScrollingQuestion } from '../parts/QuestionPage';
import { useHandOver } from '../parts/useHandOver';
import { CountryInput } from './CountryInput';
import { HighSchoolInput } from './HighSchoolInput';
import { getLocationAnswers, isLocationValid, isZipCode, type LocationForm, readLocation } from './locationAnswers';

/**
 * Milliseconds. The place field and the school field share it, so that both come and go at the
 * same pace.
 */
const MOVE = 350;

export function OqZipCode({ handleNext, setHeader, isEditing }: OnboardingQuestionProps) {
  const { getProfile } = useOnboardingAnswer();
  // as it was before anything is stored here
  const [stored] = useState(() => ({ ...getProfile() }));
  // Read only on the first render, so a profile that changes later doesn't overwrite what is being
  // typed.
  const [form, setForm] = useState(() => readLocation(stored));
  // Holds the error back while the student is typing: focus sets it to false, leaving the field
  // sets it to true.
  const [hasLeftField, setHasLeftField] = useState(false);
  const { isInUS, zipCode, countryCode, highSchool } = form;
  // Merges into the latest state, so two changes made before the next render both survive. Parts
  // that aren't named stay: switching the mode empties zip code and country but keeps the chosen
  // school.
  const change = (part: Partial<LocationForm>) => setForm((before) => ({ ...before, ...part }));
  // Rebuilt on each render, so a press hands over the form as it stands on the screen. The
  // comparison is with the snapshot and not with the live profile, because only the snapshot still
  // tells which answers were there at the start and have to be cleared.
  const handOver = useHandOver(
    'OqZipCode',
    { handleNext },
    { questionKey: 'zip_code', answer: isInUS ? zipCode : null },
    getLocationAnswers(form, stored),
  );

  useEffect(() => {
    const subtitle = 'This helps us find the best opportunities near you.';
    setHeader({ mode: 'tiko-with-match', bubble: { title: 'Where are you based?', subtitle } });
  }, [setHeader]);

  const isValid = isLocationValid(form);
  // An empty field keeps the button disabled but shows no error. '902' shows none while the field
  // has focus and the hint once it is left.
  const isZipWrong = hasLeftField && zipCode !== '' && !isZipCode(zipCode);

  // The key changes with the mode, so React replaces the first animated view instead of updating
  // it; without that its entering and exiting animations wouldn't run on a switch. The school
  // field is unmounted whenever the place becomes invalid, for example while a digit is being
  // corrected, but its choice lives in the form and is there again when it returns.
  return (
    <ScrollingQuestion
      isTapKept
      // room for the suggested schools
      keyboardOffset={240}
      footer={<QuestionButton isEditing={isEditing} disabled={!isValid} onPress={() => void handOver()} />}
    >
      <Animated.View
        key={isInUS ? 'zip' : 'country'}
        entering={FadeInDown.duration(MOVE)}
        exiting={FadeOutUp.duration(MOVE)}
      >
        {isInUS ? (
          <NovariInputV2
            label="Zip Code"
            placeholder="e.g. 90210"
            value={zipCode}
            setValue={(text) => change({ zipCode: text })}
            keyboardType="number-pad"
            autoComplete="postal-code"
            maxLength={5}
            IconLeading={IconIndex.v2.Marker}
            status={isZipWrong ? 'error' : 'normal'}
            hint={isZipWrong ? 'Must be a 5-digit zip code' : undefined}
            onFocus={() => setHasLeftField(false)}
            onBlur={() => setHasLeftField(true)}
          />
        ) : (
          <CountryInput
            value={countryCode}
            excludeCountries={['US']}
            onCountryChanged={(code) => change({ countryCode: code })}
          />
        )}
      </Animated.View>
      <Animated.View layout={LinearTransition}>
        <ModeSwitch
          title={isInUS ? "🌍 I'm not from the US" : "I'm from the US"}
          onPress={() => change({ isInUS: !isInUS, zipCode: '', countryCode: '' })}
        />
      </Animated.View>
      {isValid && (
        <Animated.View entering={FadeInDown.duration(MOVE)} exiting={FadeOutUp.duration(MOVE)}>
          <HighSchoolInput
            zipCode={isInUS ? zipCode : undefined}
            value={highSchool}
            onChange={(choice) => change({ highSchool: choice })}
          />
        </Animated.View>
      )}
    </ScrollingQuestion>
  );
}

function ModeSwitch({ title, onPress }: { title: string; onPress: () => void }) {
  const [isPressed, setIsPressed] = useState(false);
  // Only the width shrinks, to 70 percent; the text keeps its height.
  const look = { opacity: isPressed ? 0.7 : 1, transform: [{ scaleX: isPressed ? 0.7 : 1 }] };
  return (
    <Pressable
      role="button"
      hitSlop={8}
      onPress={onPress}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
    >
      <Animated.View style={cssTransition(['opacity', 'transform'], look, { duration: 200 })}>
        <NovariText
          type="body"
          size="md"
          weight="bold"
          color={lightTheme.colors.brand.boldPurple}
          style={{ textAlign: 'center' }}
        >
          {title}
        </NovariText>
      </Animated.View>
    </Pressable>
  );
}
