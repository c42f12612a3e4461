/*
 * Shows a row of square buttons, one for each address that getSchoolLinks finds in the school's
 * record. That function picks the links and their order, ICONS gives each its picture by kind, and
 * a press hands the address to openAddress. Nothing is kept in state: the row follows from the
 * school and the window's width.
 */
import { Pressable, useWindowDimensions, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { type Icon, IconIndex } from '@/design/assets/IconIndex';
import { SchoolDetailsCommonSection } from '@/design/detail/SchoolDetailsCommonSection';
import { CloudGradient } from '@/design/surfaces/CloudGradient';
import { openAddress } from '@/platform/openAddress';
import { useSchoolData } from '../SchoolContext';
import { getSchoolLinks, type SchoolLinkKind } from './getSchoolLinks';

/**
 * As a Record over SchoolLinkKind, it stops compiling when a new kind is added to getSchoolLinks
 * without an icon here.
 */
const ICONS: Record<SchoolLinkKind, Icon> = {
  web: IconIndex.v2.CodeBrowser,
  pricing: IconIndex.Dollar,
  facebook: IconIndex.v2.Facebook,
  instagram: IconIndex.v2.Instagram,
  twitter: IconIndex.Twitter,
  linkedin: IconIndex.v2.CodeBrowser,
  youtube: IconIndex.v2.YoutubeMusic,
};

/** The school elsewhere: its own pages and its social ones. */
export function SchoolUsefulLinks() {
  const { schoolData } = useSchoolData({ schoolDataGuaranteed: true });
  const { width } = useWindowDimensions();
  const links = getSchoolLinks(schoolData);
  // Without links the title would stand over an empty row, so the whole section goes.
  if (links.length === 0) return null;

  // At most five links come, two own and three social, so they take 70% of the window's width and
  // leave the rest for gaps. A window 400 wide gives sides of 56.
  const side = 0.14 * width;
  return (
    <SchoolDetailsCommonSection title="Useful Links">
      <View style={styles.row}>
        {links.map(({ kind, address, label }) => {
          // The capital letter matters: JSX takes a lower-case name for a built-in tag and not for
          // a component.
          const LinkIcon = ICONS[kind];
          return (
            <Pressable
              key={kind}
              role="link"
              aria-label={label}
              onPress={() => openAddress(address)}
              style={({ pressed }) => [styles.button, { width: side, height: side }, pressed && styles.pressed]}
            >
              <CloudGradient style={styles.fill}>
                <LinkIcon />
              </CloudGradient>
            </Pressable>
          );
        })}
      </View>
    </SchoolDetailsCommonSection>
  );
}

const styles = StyleSheet.create(({ radius, opacity }) => ({
  row: { width: '100%', flexDirection: 'row', justifyContent: 'space-evenly' },
  button: { borderRadius: radius.lg, overflow: 'hidden' },
  fill: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: opacity[70] },
}));
