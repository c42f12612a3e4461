/*
 * Draws a gradient card with two press areas side by side in the tree, a link and a checkbox, so
 * ticking a step doesn't open its page. The caller's mode picks a set of colours, which both areas
 * share. Pressing the link opens the address first and then reports the step to analytics if a
 * school was given. The tick is local state: it is neither stored nor reported, and it starts
 * empty again on the next mount.
 */
import { colord } from 'colord';
import { useState } from 'react';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { BrazeCustomEvents } from '@/core/analytics/BrazeCustomEvents';
import { type Icon as IconComponent, IconIndex } from '@/design/assets/IconIndex';
import { GradientView } from '@/design/surfaces/GradientView';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { openAddress } from '@/platform/openAddress';
import type { SchoolRecord } from '@/services/entities/SchoolRecord';

const { brand, neutrals, success } = lightTheme.colors;
/**
 * The keys are also the allowed values of `mode`, so a new look needs just an entry here. Keep two
 * colours per gradient, since the card passes two locations, 0.15 and 1.
 */
const LOOKS = {
  light: {
    gradient: [brand.lightBlue, brand.cloud],
    title: brand.boldPurple,
    text: brand.solidBlack,
    check: success[500],
    done: neutrals[500],
  },
  purple: {
    gradient: [brand.lightPurple, brand.boldPurple],
    title: brand.white,
    text: neutrals[50],
    check: brand.white,
    done: neutrals[50],
  },
};

type Props = {
  mode: keyof typeof LOOKS;
  title: string;
  description: string;
  uri?: string;
  Icon: IconComponent;
  /** Whose step it is; one of a programme provider isn't reported. */
  school?: SchoolRecord;
};

/** One step of preparing for a school: it opens a page, and can be ticked until the student leaves. */
export function ApplicationResource({ mode, title, description, uri, Icon, school }: Props) {
  const [isDone, setIsDone] = useState(false);
  const look = LOOKS[mode];
  // A capitalised variable, because JSX would take a lowercase name for a built-in element.
  const CheckBox = isDone ? IconIndex.v2.CheckboxChecked : IconIndex.v2.CheckboxEmpty;

  // The report waits for the address, so a rejection from `openAddress` means that nothing is
  // reported. It is sent on each press of the link, also for a step that was opened before. The
  // numeric id goes out as text, 42 as "42", and a school without a name as an empty string.
  const open = async () => {
    await openAddress(uri);
    if (!school) return;
    BrazeCustomEvents.schoolPrepareStepComplete({ entityId: String(school.INUN_ID), name: school.NAME ?? '' }, title);
  };
  return (
    <GradientView colors={look.gradient} locations={[0.15, 1]} style={styles.box}>
      <Pressable
        role="link"
        aria-label={title}
        onPress={open}
        style={({ pressed }) => [styles.link, pressed && styles.pressed]}
      >
        <View style={styles.row}>
          <Icon width={18} height={18} color={look.title} />
          <NovariText type="body" size="sm" weight="bold" color={look.title} style={styles.title}>
            {title}
          </NovariText>
        </View>
        <NovariText type="body" size="sm" weight="regular" color={look.text}>
          {description}
        </NovariText>
      </Pressable>
      <Pressable
        role="checkbox"
        aria-checked={isDone}
        aria-label={`Mark ${title} as done`}
        hitSlop={4}
        onPress={() => setIsDone(!isDone)}
        style={styles.done}
      >
        <CheckBox width={20} height={20} color={look.check} fill={colord(look.check).alpha(0.3).toRgbString()} />
        <NovariText type="body" size="sm" weight="medium" color={look.done}>
          Mark as done
        </NovariText>
      </Pressable>
    </GradientView>
  );
}

const styles = StyleSheet.create(({ radius, spacing, opacity }) => ({
  box: { borderRadius: radius.mdlg, paddingVertical: spacing.xs, paddingLeft: spacing.sm, paddingRight: spacing.xl },
  link: { gap: spacing.xxs },
  pressed: { opacity: opacity[70] },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  title: { flexShrink: 1 },
  done: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spacing.xxs,
    paddingVertical: spacing.xs,
  },
}));
