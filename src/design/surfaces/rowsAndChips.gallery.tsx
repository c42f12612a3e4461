/*
 * Shows a swipeable row, a row of chips, a folding part and a pair of sheet buttons below each
 * other, with sample data. Gallery holds the state itself: a press on a chip or on the button
 * changes it, and the new value goes back down as a prop.
 */
import { useState } from 'react';
import { Pressable, View } from 'react-native';
import { NovariButton } from '@/design/buttons/NovariButton';
import { SheetButtons } from '@/design/sheets/SheetButtons';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { BadgeV2 } from './BadgeV2';
import { ChipRow } from './ChipRow';
import { Collapsible } from './Collapsible';
import { SwipeableRow } from './SwipeableRow';

/**
 * Read once when the module loads, so these colours and sizes are those of the light theme
 * whatever theme is set.
 */
const { colors, radius, spacing } = lightTheme;
/**
 * Each name is also the key of its chip, so no two may be the same.
 */
const towns = ['Alderfen', 'Bellowmere', 'Cindermoor', 'Driftmoor', 'Emberlake'];

/**
 * The width of 90 stands both in actionsWidth and in the style of the button that renderActions
 * draws: change them together.
 */
function Gallery() {
  // Undefined until the first press, so every chip starts out gray.
  const [chosen, setChosen] = useState<string>();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={{ gap: spacing.sm }}>
      <SwipeableRow
        style={{ borderRadius: radius.lg, backgroundColor: colors.brand.lightBlue }}
        actionsWidth={90}
        renderActions={(close) => (
          <Pressable
            role="button"
            onPress={close}
            style={{ width: 90, alignItems: 'center', justifyContent: 'center' }}
          >
            <NovariText type="body" size="sm" weight="medium">
              Close
            </NovariText>
          </Pressable>
        )}
      >
        <View style={{ padding: spacing.md, backgroundColor: colors.purple[100] }}>
          <NovariText type="body" size="md" weight="medium">
            Swipe me to the left
          </NovariText>
        </View>
      </SwipeableRow>
      <ChipRow
        aria-label="Towns"
        items={towns}
        chosen={chosen}
        getKey={(town) => town}
        renderItem={(town) => (
          <BadgeV2 size="lg" color={town === chosen ? 'purple' : 'gray'} label={town} onPress={() => setChosen(town)} />
        )}
      />
      <NovariButton type="secondary" color="gray" size="sm" title="Open or close" onPress={() => setIsOpen(!isOpen)} />
      <Collapsible isOpen={isOpen}>
        <NovariText type="body" size="md" weight="regular">
          What was folded away
        </NovariText>
      </Collapsible>
      <SheetButtons left={{ title: 'Cancel' }} right={{ title: 'Save' }} />
    </View>
  );
}

export default { title: 'Rows and chips', Gallery };
