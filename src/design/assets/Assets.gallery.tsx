/*
 * Lays out the app's icons, pictures, animations and colours on one page, each above the name it
 * goes by. `Gallery` walks the index objects themselves, so an entry added to one of them appears
 * without a change here; the animations are listed by hand. `ImageIndex` has groups within groups,
 * so `picturesOf` flattens it before it is drawn. `Group` and `Sample` give the sections and the
 * tiles their common frame.
 */
import notifications from '@assets/animations/notifications.json';
import spinner from '@assets/animations/spinner.json';
import tikoSearching from '@assets/animations/tiko-searching.json';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariImage } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';
import { LottiePlayer } from '@/platform/LottiePlayer';
import { ColorIndex } from './ColorIndex';
import { IconIndex } from './IconIndex';
import { ImageIndex } from './ImageIndex';
import { ThiingsIndex } from './ThiingsIndex';

/**
 * Of the icons only `v2` is walked: the flat set beside it holds the same names, and among its
 * entries is the `v2` record itself, which can't be drawn as a component. The names serve as React
 * keys, which need to be unique only within their own group.
 */
function Gallery() {
  return (
    <View style={styles.list}>
      <Group title="IconIndex.v2">
        {Object.entries(IconIndex.v2).map(([name, Icon]) => (
          <Sample key={name} name={name}>
            <Icon />
          </Sample>
        ))}
      </Group>
      <Group title="ThiingsIndex">
        {Object.entries(ThiingsIndex).map(([name, source]) => (
          <Sample key={name} name={name}>
            <NovariImage source={source} style={{ width: 64, height: 64 }} contentFit="contain" />
          </Sample>
        ))}
      </Group>
      <Group title="ImageIndex">
        {picturesOf(ImageIndex).map(([name, source]) => (
          <Sample key={name} name={name}>
            <NovariImage source={source} style={{ width: 100, height: 100 }} contentFit="contain" />
          </Sample>
        ))}
      </Group>
      <Group title="Animations">
        {Object.entries({ spinner, tikoSearching, notifications }).map(([name, animation]) => (
          <Sample key={name} name={name}>
            <LottiePlayer source={animation} style={{ width: 100, height: 100 }} />
          </Sample>
        ))}
      </Group>
      <Group title="ColorIndex">
        {Object.entries(ColorIndex).map(([name, backgroundColor]) => (
          <Sample key={name} name={name}>
            <View style={{ width: 40, height: 40, borderRadius: 20, backgroundColor }} />
          </Sample>
        ))}
      </Group>
    </View>
  );
}

function Group({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.list}>
      <NovariText type="body" size="lg" weight="bold">
        {title}
      </NovariText>
      <View style={styles.group}>{children}</View>
    </View>
  );
}

function Sample({ name, children }: { name: string; children: ReactNode }) {
  return (
    <View style={styles.sample}>
      {children}
      <NovariText type="label" size="sm" weight="medium">
        {name}
      </NovariText>
    </View>
  );
}

/** The nested groups laid flat: "games.zadEzud.icon". */
function picturesOf(group: object, path = ''): [name: string, source: number][] {
  // A number or a record with `uri` ends the descent; another record is entered with its key and a
  // dot added to the path. The `typeof` test has to come first, because `in` throws on a number.
  return Object.entries(group).flatMap(([key, value]) =>
    // In a browser a picture is a record too, with its address.
    typeof value === 'number' || 'uri' in value ? [[path + key, value]] : picturesOf(value, `${path}${key}.`),
  );
}

/**
 * Tiles in a row stretch to the height of the tallest, so `space-between` in `sample` holds each
 * name at the bottom edge of its tile.
 */
const styles = StyleSheet.create((theme) => ({
  list: { gap: theme.spacing.sm },
  group: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.spacing.xs },
  sample: {
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: theme.spacing.xxs,
    padding: theme.spacing.xs,
    borderRadius: theme.radius.md,
    backgroundColor: theme.colors.brand.lightBlue,
  },
}));

export default { title: 'Assets', Gallery };
