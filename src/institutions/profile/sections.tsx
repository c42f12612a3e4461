/*
 * Builds the three parts of a provider's page that the tabs lead to. Each wraps its content in
 * `Section`, which reports its location under a fixed name, and the screen looks up that name when
 * a tab is pressed. The provider's data comes from the context, so the screen passes in little
 * more than the registering function and the page height.
 */
import { useRouter } from 'expo-router';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { type ElementLocation, LocationAwareView } from '@/design/detail/LocationAwareView';
import { NovariBannerButton } from '@/design/detail/NovariBannerButton';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { openInAppBrowser } from '@/platform/openAddress';
import type { EmergingPathwayProgram } from '@/services/entities/EmergingPathwayPayload';
import { hasFastFacts } from '../cards/AggregateCards';
import { EmergingPathway } from '../EmergingPathway';
import { useEmergingPathwayData } from '../EmergingPathwayContext';

/**
 * These names link three places: the `section` of each tab, the name a section registers under,
 * and the key by which the screen finds its position. A new section needs the same name in each.
 */
export type SectionName = 'prepare' | 'programs' | 'fast_facts';

type SectionProps = {
  registerSectionLocation: (name: string, location: ElementLocation) => void;
  /** The height of the whole page: when it grows, sections move. */
  pageHeight: number;
};

/** A section that tells where it lies, so that its tab can lead there. */
function Section({
  name,
  title,
  registerSectionLocation,
  pageHeight,
  children,
}: SectionProps & { name: SectionName; title?: string; children: ReactNode }) {
  // The heading lies inside the measured view, so a tab leads to the title and not to the content
  // below it. A section without a title starts straight with its children.
  return (
    <LocationAwareView
      locationName={name}
      registerFn={registerSectionLocation}
      pageHeight={pageHeight}
      style={styles.section}
    >
      {title ? (
        <NovariText type="body" size="lg" weight="regular" color={lightTheme.colors.neutrals[500]} role="heading">
          {title}
        </NovariText>
      ) : null}
      {children}
    </LocationAwareView>
  );
}

export function LocationAwarePrepareSection(props: SectionProps) {
  const router = useRouter();
  // Without an application address the first button is left out, and the other two move up.
  const { provider_id, application_url } = useEmergingPathwayData().emergingPathway;
  return (
    <Section {...props} name="prepare">
      <EmergingPathway.WhyYouMatched />
      <View style={styles.buttons}>
        {application_url ? (
          <NovariBannerButton
            Icon={IconIndex.v2.FileCheck}
            title="Application details"
            onPress={() => void openInAppBrowser(application_url)}
          />
        ) : null}
        <NovariBannerButton
          Icon={IconIndex.v2.AwardRibbon}
          title="Rate this institution"
          onPress={() => router.navigate({ pathname: '/institution/[id]/rating', params: { id: provider_id } })}
        />
        <NovariBannerButton
          Icon={IconIndex.v2.CheckboxDone}
          title="Resources"
          onPress={() =>
            router.navigate({ pathname: '/institution/[id]/application-resources', params: { id: provider_id } })
          }
        />
      </View>
    </Section>
  );
}

type ProgramsProps = SectionProps & { onProgramLearnMore: (program: EmergingPathwayProgram) => void };

/**
 * `onProgramLearnMore` is taken out before the rest is spread, as `Section` has no such prop. The
 * section does not know the sheet; it hands the chosen program to the caller.
 */
export function LocationAwareProgramsSection({ onProgramLearnMore, ...props }: ProgramsProps) {
  return (
    <Section {...props} name="programs" title="Programs">
      <EmergingPathway.Programs onLearnMore={onProgramLearnMore} />
    </Section>
  );
}

export function LocationAwareFastFactsSection(props: SectionProps) {
  // The hook is called inside the condition but ahead of the return, so it runs on each render and
  // the order of hooks holds. With nothing to show, no location is registered either, and the
  // screen leaves out the matching tab.
  if (!hasFastFacts(useEmergingPathwayData().emergingPathway.programs)) return null;
  return (
    <Section {...props} name="fast_facts" title="Fast facts">
      <View style={styles.cards}>
        <EmergingPathway.Focuses />
        <EmergingPathway.ProgramsOffered />
        <EmergingPathway.CostAndFinancing />
        <EmergingPathway.Housing />
      </View>
    </Section>
  );
}

/**
 * The section's `gap` of 24 separates title and content; buttons and cards set their own, smaller
 * or themed, distances within.
 */
const styles = StyleSheet.create(({ spacing }) => ({
  section: { width: '100%', paddingTop: 8, paddingHorizontal: spacing.sm, gap: 24 },
  buttons: { gap: 12 },
  cards: { gap: spacing.sm },
}));
