/*
 * Keeps a waiting screen alive with phrases that appear one by one in Tiko's bubbles. It takes no
 * props and knows nothing of the work's progress, so whoever mounts it has to remove it.
 */
import { GradientView } from '@/design/surfaces/GradientView';
import { lightTheme, themeScales } from '@/design/theme/lightTheme';
import { usePacedReveal } from '../usePacedReveal';
import { loadingPhrases } from './loadingPhrases';
import { TikoMonologue } from './TikoMonologue';

const COLORS = [lightTheme.colors.brand.lightBlue, '#fdf3f4'];

/** Fills the screen while something slow runs; Tiko keeps the student company. */
export function WriterLoader() {
  // Three seconds between phrases. The count does not start over, so after the last phrase the
  // bubbles stay and can be scrolled.
  const shown = usePacedReveal(loadingPhrases.length, 3000, 1000);
  return (
    <GradientView colors={COLORS} style={{ flex: 1, paddingTop: '50%', paddingHorizontal: themeScales.spacing.sm }}>
      <TikoMonologue
        texts={loadingPhrases.slice(0, shown).map(({ subtitle }) => subtitle)}
        headings={[loadingPhrases[0]?.title]}
        isDone={shown === loadingPhrases.length}
      />
    </GradientView>
  );
}
