import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { AnimatedStyleView } from '@/design/detail/AnimatedStyleView';
import { BackButton } from '@/design/detail/BackButton';
import { IconButton } from '@/design/detail/IconButton';
import { type ElementLocation, LocationAwareView } from '@/design/detail/LocationAwareView';
import { lightTheme } from '@/design/theme/lightTheme';
import { useSaveProvider } from './useSaveProvider';

const { boldPurple, white } = lightTheme.colors.brand;

type Props = {
  animatedBackButtonStyle: ComponentProps<typeof AnimatedStyleView>['animatedStyle'];
  registerHeaderLayout: (name: string, layout: ElementLocation) => void;
};

/** Back, and the bookmark that puts the provider on the student's list. */
export function AnimatedHeader({ animatedBackButtonStyle, registerHeaderLayout }: Props) {
  const { top } = useSafeAreaInsets();
  const { isLoading, isSaved, save } = useSaveProvider();

  return (
    <LocationAwareView
      locationName="header"
      registerFn={registerHeaderLayout}
      pointerEvents="box-none"
      style={{ ...header, top }}
    >
      <AnimatedStyleView style={chip} animatedStyle={animatedBackButtonStyle}>
        <BackButton color={boldPurple} />
      </AnimatedStyleView>
      {isLoading ? null : isSaved ? (
        <View role="img" aria-label="Saved" style={styles.bookmark}>
          <IconIndex.Bookmark color={white} width={18} height={18} />
        </View>
      ) : (
        <IconButton
          aria-label="Save this institution"
          onPress={save}
          style={styles.bookmark}
          svgIcon={<IconIndex.BookmarkOff color={white} width={18} height={18} />}
        />
      )}
    </LocationAwareView>
  );
}

// plain: in a browser neither an animated view nor one that lets touches through works with a theme's styles
const header = {
  position: 'absolute',
  left: 0,
  right: 0,
  zIndex: 2,
  minHeight: 42,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  paddingHorizontal: 8,
} as const;
const chip = {
  padding: 8,
  borderRadius: 12,
  shadowColor: '#000000',
  shadowOffset: { width: 0, height: 1 },
  shadowRadius: 4,
};

const styles = StyleSheet.create(({ colors, radius }) => ({
  bookmark: {
    width: 42,
    height: 42,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.mdlg,
    backgroundColor: colors.brand.boldPurple,
  },
}));
