import { BlurView } from 'expo-blur';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { plainStyle } from '@/design/theme/plainStyle';

/** The panel reaches this much further than the name. */
const NAME_MARGIN = 20;
/** Above the name, which leaves the panel a little faster than the page scrolls. */
const AIR = 8;

type Props = {
  /** The size of the name that is drawn over the panel. */
  nameSize?: { width: number; height: number };
  children: ReactNode;
};

/** What stands in white on a detail page's pictures, behind and below the page's name. */
export function NamePanel({ nameSize, children }: Props) {
  return (
    <View style={[styles.panel, nameSize && { minWidth: nameSize.width + NAME_MARGIN }]}>
      <BlurView tint="dark" intensity={40} style={{ ...blur, paddingTop: AIR + 6 + (nameSize?.height ?? 0) }}>
        {children}
      </BlurView>
    </View>
  );
}

const blur = plainStyle({ paddingLeft: 10, paddingRight: 15, paddingBottom: AIR });

const styles = StyleSheet.create(({ radius }) => ({
  panel: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    marginTop: -AIR,
    marginLeft: -10,
    overflow: 'hidden',
    borderTopRightRadius: radius.lg,
    borderBottomRightRadius: radius.lg,
    // beside the blur's own tint: white can be read over a white picture too
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
}));
