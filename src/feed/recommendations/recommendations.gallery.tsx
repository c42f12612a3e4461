/*
 * Shows recommendation cards with made-up data, for a school and for an institution. Three cards
 * share one answer state, so an answer given on one is handed to all three. A fourth card rejects
 * both of its writes, to show what a card does when an answer can't be stored.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { campusPhotoUrl } from '@/core/settings/config';
import { NovariText } from '@/design/text/NovariText';
import { InstitutionRecsCardWrapper } from './InstitutionRecsCardWrapper';
import type { InstitutionRec } from './institution/recsCardContext';
import { RecsCardWrapper } from './RecsCardWrapper';
import type { SchoolRec } from './school/recsCardContext';

/**
 * Spread into both records below, so each has two reasons to page through. The categories differ
 * in case, "CAMPUS LIFE" and "academics", which shows what the titles make of either.
 */
const details = {
  matchedAt: null,
  dismissed: false,
  saved: false,
  why_you_matched: [
    { category: 'CAMPUS LIFE', reason: 'You liked green campuses, and this one has its own orchard.' },
    { category: 'academics', reason: 'It offers marine biology.' },
  ],
};

/**
 * With `verified` and both colours set, `RecsCardBodyHeaderSchoolInfo` derives the name's colour
 * from the pair and tints its box with the primary one.
 */
const school = {
  ...details,
  entityId: '6573',
  entityType: 'school',
  name: 'Hill College',
  short_name: 'Hill',
  entityPayload: {
    INUN_ID: 6573,
    NAME: 'Hill College of the Arts',
    CITY: 'Hilltown',
    STATE_CODE: 'VT',
    CMPS_SETTING: 'rural',
    LATITUDE: 44,
    LONGITUDE: -72,
    PRIMARY_HEX_CODE: '#14532D',
    SECONDARY_HEX_CODE: '#FDE68A',
    verified: true,
    fast_tracked: true,
  },
} as SchoolRec;

/**
 * The cast goes through `unknown`, so the compiler doesn't compare these fields with the type: a
 * field renamed there has to be changed here by hand.
 */
const provider = {
  ...details,
  entityId: 'provider',
  entityType: 'institution',
  name: 'Harbor Trades',
  short_name: 'Harbor',
  entityPayload: {
    institution_type: 'trade_school',
    location: { type: 'Online' },
    media_gallery: {
      media: [{ id: 1, media_file: { url: campusPhotoUrl, mime: 'image/jpeg', formats: null } }],
    },
    brand_identity: { PRIMARY_HEX_CODE: '#1E3A8A' },
  },
} as unknown as InstitutionRec;

function Gallery() {
  // Each answer replaces the whole object, so the two flags are never set together: a save
  // followed by a dismissal leaves `{ dismissed: true }`.
  const [answer, setAnswer] = useState<{ saved?: boolean; dismissed?: boolean }>({});
  const answers = {
    ...answer,
    height: 560,
    onSave: () => setAnswer({ saved: true }),
    onDismiss: () => setAnswer({ dismissed: true }),
  };
  return (
    <View style={styles.list}>
      <RecsCardWrapper {...answers} item={school} index={0} totalCards={3} isPrompt infiniteCarousel />
      <RecsCardWrapper {...answers} item={school} index={1} totalCards={3} />
      <InstitutionRecsCardWrapper {...answers} item={provider} index={2} totalCards={3} />
      <NovariText type="body" size="sm">
        A write that fails: the card comes back.
      </NovariText>
      <RecsCardWrapper
        item={{ ...school, why_you_matched: null }}
        index={0}
        totalCards={1}
        height={420}
        onSave={() => Promise.reject(new Error('No room left'))}
        onDismiss={() => Promise.reject(new Error('No room left'))}
      />
    </View>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({ list: { gap: spacing.md } }));

export default { title: 'Recommendation cards', Gallery };
