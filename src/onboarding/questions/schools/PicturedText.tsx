/*
 * Draws a tile with a picture and, beside it, one or two lines of text. Both are returned in a
 * fragment without a row of their own, so the parent must set the row direction and the gap, as
 * Row and Card do.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

/**
 * An empty detail counts like a missing one: the second line isn't drawn at all.
 */
export type PicturedTextProps = { icon: keyof typeof ThiingsIndex; title: string; detail?: string };

/** A school or a major in a row: a small picture on a tile, then its name and what tells it from others. */
export function PicturedText({ icon, title, detail, tileColor }: PicturedTextProps & { tileColor: string }) {
  return (
    <>
      <View style={[styles.tile, { backgroundColor: tileColor }]}>
        <NovariImage source={ThiingsIndex[icon]} contentFit="contain" style={styles.picture} />
      </View>
      <View style={styles.texts}>
        <NovariText type="body" size="md" weight="bold">
          {title}
        </NovariText>
        {detail ? (
          <NovariText type="body" size="sm" weight="regular" color={lightTheme.colors.neutrals[500]}>
            {detail}
          </NovariText>
        ) : null}
      </View>
    </>
  );
}

/**
 * The picture takes 70% of the 36 point tile, about 25 points. The texts take the width that is
 * left, which pushes a mark that follows them to the far edge.
 */
const styles = StyleSheet.create((theme) => ({
  tile: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.radius.md,
  },
  picture: { width: '70%', height: '70%' },
  texts: { flex: 1 },
}));
