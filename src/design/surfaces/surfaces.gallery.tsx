/*
 * Puts badges, gradients, cards, shadows, animations and spinners below each other on one gallery
 * page, mostly with fixed sample data. What can be tried out keeps its state in the component that
 * uses it: the removable tags in Gallery, the covering spinner in Spinners, the open state in
 * Motion. A press in Spinners or Motion therefore doesn't draw the whole gallery anew.
 */
import { useState } from 'react';
import { Pressable, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { cssTransition } from '@/design/motion/cssTransition';
import { usePulseAnimation } from '@/design/motion/usePulseAnimation';
import { useShakeAnimation } from '@/design/motion/useShakeAnimation';
import { useSpinAnimation } from '@/design/motion/useSpinAnimation';
import { NovariText } from '@/design/text/NovariText';
import { BadgeV2, type BadgeV2Props } from './BadgeV2';
import { BaseLoginScreen } from './BaseLoginScreen';
import { BrandGradient } from './BrandGradient';
import { BulbCard } from './BulbCard';
import { CloudGradient } from './CloudGradient';
import { deg } from './deg';
import { GradientView } from './GradientView';
import { LoadFailure } from './LoadFailure';
import { LoadingTextModule } from './LoadingTextModule';
import { LottieSpinner } from './LottieSpinner';
import { NovariPremiumBannerButton } from './NovariPremiumBannerButton';
import { darkBackgroundInsetStyle, insetStyle, lighteningShadowStyle, shadowStyle } from './shadowStyle';

/**
 * The type is taken from BadgeV2, without undefined, so a name that BadgeV2 doesn't accept fails
 * to compile. A colour left out of the list raises no error: a new one has to be added here by
 * hand.
 */
const BADGES: NonNullable<BadgeV2Props['color']>[] = [
  'gray',
  'purple',
  'lightblue',
  'green',
  'red',
  'yellow',
  'orange',
  'none',
  'darkgray',
];

/**
 * The gradient with deg(90) gets its start and end by spreading the result: start (0, 0.5) and end
 * (1, 0.5), so the first colour is at the left and the second at the right.
 */
function Gallery() {
  // A tag is both its own key and what the filter compares, so the texts must differ. Pressing
  // "Biology" leaves "Engineering" and "Art"; a removed tag is back once the gallery is mounted
  // anew.
  const [tags, setTags] = useState(['Engineering', 'Biology', 'Art']);
  return (
    <View style={styles.list}>
      <View style={styles.wrap}>
        {BADGES.map((color) => (
          <BadgeV2 key={color} label={color} size="md" color={color} IconLeading={IconIndex.v2.Location} />
        ))}
      </View>
      <View style={styles.wrap}>
        {(['sm', 'smmd', 'md', 'lg'] as const).map((size) => (
          <BadgeV2 key={size} label={size} size={size} color="purple" IconTrailing={IconIndex.v2.ArrowRight} />
        ))}
      </View>
      <View style={styles.wrap}>
        {tags.map((tag) => (
          <BadgeV2
            key={tag}
            label={tag}
            size="lg"
            color="gray"
            remove
            onPress={() => setTags(tags.filter((other) => other !== tag))}
          />
        ))}
      </View>
      <CloudGradient style={styles.gradient}>
        <NovariText type="body" size="md" weight="medium">
          Cloud
        </NovariText>
      </CloudGradient>
      <BrandGradient style={styles.gradient}>
        <NovariText type="body" size="md" weight="medium" color="#FFFFFF">
          Brand
        </NovariText>
      </BrandGradient>
      <GradientView colors={['#FFB68D', '#503EF1']} {...deg(90)} style={styles.gradient}>
        <NovariText type="body" size="md" weight="medium" color="#FFFFFF">
          90 degrees
        </NovariText>
      </GradientView>
      <NovariPremiumBannerButton title="Get in touch" subtitle="Ask Maple Trades a question" onPress={() => {}} />
      <BulbCard title="Did you know?" text="Most colleges waive the application fee when you ask for it." />
      <LoadFailure text="We couldn't load the news." onRetry={() => {}} />
      <View style={styles.shadows}>
        <View style={[styles.box, styles.shadow]} />
        <View style={[styles.box, styles.darkInset]} />
        <View style={[styles.box, styles.glow]} />
        <View style={[styles.box, styles.inset]} />
      </View>
      <Motion />
      <Spinners />
      <LoadingTextModule loading loadingMessages={['Still loading…', '', '']} loadingIcons={['⏳', '', '']} />
      <View style={styles.phone}>
        <BaseLoginScreen innserStyle={styles.center}>
          <NovariText type="display" size="sm" weight="medium">
            Welcome back
          </NovariText>
        </BaseLoginScreen>
      </View>
    </View>
  );
}

/**
 * One spinner stays in the row; the other is mounted only while isCovered is true, and so starts
 * afresh each time.
 */
function Spinners() {
  const [isCovered, setIsCovered] = useState(false);
  const cover = () => {
    setIsCovered(true);
    // Nothing else in this component sets the state back, so the covering spinner goes away by
    // this timer, 1.5 seconds after the press.
    setTimeout(() => setIsCovered(false), 1500);
  };

  return (
    <View style={styles.wrap}>
      <LottieSpinner removeFlex />
      <NovariButton type="secondary" size="lg" color="gray" title="Cover the screen" onPress={cover} />
      {isCovered && <LottieSpinner overlayMode />}
    </View>
  );
}

/**
 * The first three samples are started by a press and get their styles from the hooks. The fourth
 * has no start: its press flips isOpen, and the changed style values are what sets the transition
 * off.
 */
function Motion() {
  // Shared by two views: the box goes between widths 110 and 200 and opacities 0.6 and 1, while
  // the paragraph below goes between no height and that of its content.
  const [isOpen, setIsOpen] = useState(false);
  // The hooks stand here and not in the map below, because React needs the same hooks in the same
  // order at every render.
  const pulse = usePulseAnimation({ duration: 300, resizeFactor: 0.87 });
  const shake = useShakeAnimation({ duration: 300, angle: 25 });
  const spin = useSpinAnimation({ duration: 800, rotations: 1 });

  // A fragment adds no view of its own, so the row and the folding text are direct children of the
  // gallery's list and get its gap between them.
  return (
    <>
      <View style={styles.wrap}>
        {[
          { name: 'Pulse', start: pulse.start, style: pulse.pStyle },
          { name: 'Shake', start: shake.start, style: shake.rStyle },
          { name: 'Spin', start: spin.start, style: spin.sStyle },
        ].map(({ name, start, style }) => (
          <Pressable key={name} role="button" onPress={start}>
            <Animated.View style={[styles.moving, style]}>
              <NovariText type="body" size="md" weight="medium">
                {name}
              </NovariText>
            </Animated.View>
          </Pressable>
        ))}
        <Pressable role="button" onPress={() => setIsOpen(!isOpen)}>
          <Animated.View
            style={[
              styles.moving,
              cssTransition(['width', 'opacity'], { width: isOpen ? 200 : 110, opacity: isOpen ? 1 : 0.6 }),
            ]}
          >
            <NovariText type="body" size="md" weight="medium">
              Transition
            </NovariText>
          </Animated.View>
        </Pressable>
      </View>
      <Animated.View style={cssTransition('height', { height: isOpen ? 'auto' : 0, overflow: 'hidden' })}>
        <NovariText type="body" size="md" weight="regular">
          Opens to the height of its content, here two lines or more on the screen of a phone.
        </NovariText>
      </Animated.View>
    </>
  );
}

/**
 * The four shadow records are spread into entries of their own and laid over the same white box,
 * so that only the shadow differs. The boxes share the row evenly up to 64 wide, and the purple
 * behind them lets the white glow be seen.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  list: { gap: spacing.sm },
  wrap: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.xs },
  gradient: { height: 64, borderRadius: radius.mdlg, alignItems: 'center', justifyContent: 'center' },
  shadows: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: spacing.sm,
    padding: spacing.sm,
    borderRadius: radius.mdlg,
    backgroundColor: colors.purple[200],
  },
  box: { flex: 1, maxWidth: 64, height: 64, borderRadius: radius.mdlg, backgroundColor: colors.brand.white },
  shadow: { ...shadowStyle },
  darkInset: { ...darkBackgroundInsetStyle },
  glow: { ...lighteningShadowStyle },
  inset: { ...insetStyle },
  moving: { padding: spacing.sm, borderRadius: radius.md, backgroundColor: colors.orange[200] },
  phone: { height: 420, borderRadius: radius.lg, overflow: 'hidden' },
  center: { alignItems: 'center', justifyContent: 'center' },
}));

export default { title: 'Surfaces and motion', Gallery };
