import type { ComponentProps } from 'react';
import { useWindowDimensions } from 'react-native';
import { FlyingName } from '@/design/detail/FlyingName';
import { useEmergingPathwayData } from '../EmergingPathwayContext';

/** Back button on the left, bookmark on the right. */
const HEADER_BUTTONS = 60 + 58;

/** The provider's name, which flies from the pictures into the header. */
export function AnimatedEmergingPathwayName(
  props: Omit<ComponentProps<typeof FlyingName>, 'children' | 'widthInHeader'>,
) {
  const { name } = useEmergingPathwayData().emergingPathway;
  const { width } = useWindowDimensions();
  return (
    <FlyingName {...props} widthInHeader={width - HEADER_BUTTONS}>
      {name ?? ''}
    </FlyingName>
  );
}
