import type { SharedValue } from 'react-native-reanimated';
import { ExploreGalleryButton } from './ExploreGalleryButton';
import { SchoolPicture } from './SchoolPicture';

type Props = { scrollProgress: SharedValue<number>; cardExpanded: SharedValue<number> };

/** What lies behind the cards: the school's picture, and the way into its gallery. */
export function SchoolProfileBackground(props: Props) {
  return (
    <>
      <SchoolPicture />
      <ExploreGalleryButton {...props} />
    </>
  );
}
