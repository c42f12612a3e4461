import { useRouter } from 'expo-router';
import { Pressable, type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import type { CmsFeaturedContent, CmsMediaItem } from '@/core/cms/CmsMediaItem';
import { cloudinaryUtils } from '@/design/images/cloudinaryUtils';
import type { PictureSource } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { useStandardizedDimensions } from '@/design/theme/useStandardizedDimensions';
import { ImageOverlayWrapper } from '@/school/profile/cards/ImageOverlayWrapper';
import { useSchoolData } from '@/school/profile/SchoolContext';

const isStoryOfThree = (item: CmsMediaItem): item is CmsFeaturedContent =>
  'slides' in item && item.slides?.length === 3;

/** The school's stories, to open one by one. */
export function FeaturedSectionGrid({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  const router = useRouter();
  const { width } = useWindowDimensions();
  const { schoolId, schoolCMSData } = useSchoolData({ schoolDataGuaranteed: true });
  const stories = (schoolCMSData?.media_gallery?.media ?? []).filter(isStoryOfThree);
  const allFeatureIds = stories.map(({ id }) => id).join(',');

  return (
    <View style={[styles.grid, { width: width - 34 }, containerStyle]}>
      {stories.map(({ id, title, slides }) => (
        <Pressable
          key={id}
          role="link"
          aria-label={title || 'Story'}
          onPress={() =>
            router.navigate({
              pathname: '/school/[id]/featured/[featureId]',
              params: { id: schoolId, featureId: id, allFeatureIds },
            })
          }
        >
          <FeaturedSectionCard
            title={title ?? ''}
            source={cloudinaryUtils.toImage(slides?.[0]?.media?.formats?.thumbnail?.url)}
          />
        </Pressable>
      ))}
    </View>
  );
}

type CardProps = { source: PictureSource; title: string; containerStyle?: StyleProp<ViewStyle> };

export function FeaturedSectionCard({ source, title, containerStyle }: CardProps) {
  const size = useStandardizedDimensions({ width: 164, height: 72 });
  return (
    <View style={[size, containerStyle]}>
      <ImageOverlayWrapper source={source} imageContainerStyle={size} imageStyle={styles.round}>
        <View style={styles.title}>
          <NovariText
            type="body"
            size="md"
            weight="bold"
            color={lightTheme.colors.brand.white}
            numberOfLines={2}
            style={styles.text}
          >
            {title}
          </NovariText>
        </View>
      </ImageOverlayWrapper>
    </View>
  );
}

const styles = StyleSheet.create(({ radius, spacing }) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: spacing.sm },
  round: { borderRadius: radius.mdlg },
  title: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: spacing.xxs },
  text: { textAlign: 'center' },
}));
