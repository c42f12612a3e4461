/*
 * Draws the row at the top of a provider's page: a back button on a chip whose style the caller
 * animates, and a bookmark whose look depends on `useSaveProvider`. The row's own layout goes back
 * to the caller through `registerHeaderLayout`.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { AnimatedStyleView } from '@/design/detail/AnimatedStyleView';
import { BackButton } from '@/design/detail/BackButton';
import { HeaderRow } from '@/design/detail/HeaderRow';
import { IconButton } from '@/design/detail/IconButton';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import { useSaveProvider } from './useSaveProvider';

const { boldPurple, white } = lightTheme.colors.brand;

/**
 * Both types are taken from the components that receive the props, so a change there shows up here
 * at compile time.
 */
type Props = {
  animatedBackButtonStyle: ComponentProps<typeof AnimatedStyleView>['animatedStyle'];
  registerHeaderLayout: ComponentProps<typeof HeaderRow>['registerHeaderLayout'];
};

/** Back, and the bookmark that puts the provider on the student's list. */
export function AnimatedHeader({ animatedBackButtonStyle, registerHeaderLayout }: Props) {
  // While loading, no bookmark is drawn, so it does not flip from unsaved to saved before the
  // student's eyes. Once saved it is a plain image without a press handler, which means that
  // `save` can be called from the unsaved state alone.
  const { isLoading, isSaved, save } = useSaveProvider();

  return (
    <HeaderRow registerHeaderLayout={registerHeaderLayout}>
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
    </HeaderRow>
  );
}

const chip = plainStyle({
  padding: 8,
  borderRadius: 12,
  shadowColor: '#000000',
  shadowOffset: { width: 0, height: 1 },
  shadowRadius: 4,
});

/**
 * Both states of the bookmark share this box, so saving does not shift the row. The 18 point icon
 * sits centred in 42, leaving 12 on each side.
 */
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
