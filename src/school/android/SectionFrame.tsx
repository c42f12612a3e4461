/*
 * Wraps a section of the school's page in two layers. The outer one registers the section's
 * location under its name, and the inner one gets the scroll position and the margins for its
 * children.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import type { VerticalMargins } from '@/design/detail/elementVisibility';
import { type ElementLocation, LocationAwareView } from '@/design/detail/LocationAwareView';
import { ScrollYTrackerView } from '@/design/detail/ScrollYTrackerView';
import { VIEWPORT_BOUNDARY } from '@/design/detail/viewportBoundary';
import type { SectionName } from './scrollRules';

export type SectionFrameProps = {
  /**
   * Any string fits here, but SectionFrame takes its own name as a SectionName and so can't
   * register under another one.
   */
  registerSectionLocation: (name: string, location: ElementLocation) => void;
  /**
   * A shared value and not a number, so scrolling doesn't draw the section anew.
   */
  scrollY: SharedValue<number>;
  pageHeight: number;
  /**
   * Applied after the section's own style, so it wins where both set the same property.
   */
  style?: StyleProp<ViewStyle>;
};

/** A section of the school's page that tells where it lies, so that its tab can lead there. */
export function SectionFrame({
  name,
  registerSectionLocation,
  scrollY,
  pageHeight,
  style,
  elementMargins,
  children,
}: SectionFrameProps & { name: SectionName; elementMargins?: VerticalMargins; children: ReactNode }) {
  return (
    <LocationAwareView
      locationName={name}
      registerFn={registerSectionLocation}
      pageHeight={pageHeight}
      style={[styles.section, style]}
    >
      <ScrollYTrackerView
        sharedValueScrollY={scrollY}
        viewportBoundary={VIEWPORT_BOUNDARY}
        elementMargins={elementMargins}
        style={styles.content}
      >
        {children}
      </ScrollYTrackerView>
    </LocationAwareView>
  );
}

const styles = StyleSheet.create({ section: { width: '100%', alignItems: 'center' }, content: { width: '100%' } });
