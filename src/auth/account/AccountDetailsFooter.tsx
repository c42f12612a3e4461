/*
 * Lays the delete and the save button of the account form over each other and swaps them by
 * `isChanged`. Both stay mounted, so that one can slide out while the other slides in. The hidden
 * one is therefore shut off by several means: `pointerEvents` for touches, `tabIndex` for the
 * keyboard and `aria-hidden` for screen readers.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { cssTransition } from '@/design/motion/cssTransition';
import { lightTheme } from '@/design/theme/lightTheme';

const RED = lightTheme.colors.error[500];

type Props = { isChanged: boolean; isSaving: boolean; onSave: () => void; onDelete: () => void };

/** Two buttons in one place: the account can be deleted as long as there is nothing to save. */
export function AccountDetailsFooter({ isChanged, isSaving, onSave, onDelete }: Props) {
  return (
    <View style={styles.footer}>
      <Slot isShown={!isChanged}>
        <NovariButton
          type="secondary"
          size="xl"
          color="transparent"
          title="Delete Account"
          IconTrailing={RedTrash}
          textStyle={{ color: RED }}
          containerStyle={(pressed) => pressed && { borderColor: RED, opacity: 0.8 }}
          tabIndex={isChanged ? -1 : 0}
          onPress={onDelete}
        />
      </Slot>
      <Slot isShown={isChanged}>
        <NovariButton
          type="primary"
          size="xl"
          title="Save Changes"
          tabIndex={isChanged ? 0 : -1}
          disabled={isSaving}
          onPress={onSave}
        />
      </Slot>
    </View>
  );
}

function Slot({ isShown, children }: { isShown: boolean; children: ReactNode }) {
  // A hidden slot is transparent and sits 200 below its place; both values go through one
  // transition, so they change together.
  const place = { opacity: isShown ? 1 : 0, transform: [{ translateY: isShown ? 0 : 200 }] };
  return (
    <Animated.View
      aria-hidden={!isShown}
      style={[
        slot,
        { pointerEvents: isShown ? 'auto' : 'none' },
        cssTransition(['opacity', 'transform'], place, { duration: 500 }),
        { transitionTimingFunction: 'ease-in-out' },
      ]}
    >
      {children}
    </Animated.View>
  );
}

/**
 * Stands outside the component to stay the same function between renders; one made inline would be
 * a new component type each time, and the icon would mount anew.
 */
function RedTrash(size: { width?: number; height?: number }) {
  return <IconIndex.v2.Trash width={size.width} height={size.height} color={RED} />;
}

const slot = { position: 'absolute', left: 0, right: 0, bottom: 0 } as const;

/**
 * The slots are absolute and lend the footer no height, so it states its own.
 */
const styles = StyleSheet.create({ footer: { height: 60, marginTop: 'auto' } });
