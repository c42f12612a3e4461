/*
 * Offers a student who is unsure about a rating a way to the application resources of the open
 * school, as a heading, a short text and one link button.
 */
import { View } from 'react-native';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariText } from '@/design/text/NovariText';
import { PrepareSectionButton } from '@/school/android/prepare/PrepareSectionButton';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { ElementSmallBodyGrey } from '../ElementText';

/** For who doesn't know yet how to rate the school. */
export function ResourcesPrompt() {
  // The school comes from the context, so the prompt needs no props; its id is turned into text
  // for the route's `id` parameter.
  const { schoolData } = useSchoolData({ schoolDataGuaranteed: true });
  return (
    <>
      <View>
        <NovariText type="body" size="lg" weight="bold">
          Not sure?
        </NovariText>
        <ElementSmallBodyGrey>Check out our application resources to schedule a visit and more!</ElementSmallBodyGrey>
      </View>
      <PrepareSectionButton
        variant="cloud"
        titleIcon={IconIndex.v2.CheckboxDone}
        titleText="Application Resources"
        subTitleText="Useful links and resources such as school website"
        link={{ pathname: '/school/[id]/application-resources', params: { id: String(schoolData.INUN_ID) } }}
      />
    </>
  );
}
