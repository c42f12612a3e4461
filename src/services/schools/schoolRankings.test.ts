/*
 * Runs the ranking rules through `rankSchool` on short lists of made-up payloads and checks the
 * places of all schools in a list at once. A case names its rule by the key in `schoolRankings`,
 * and `places` has one entry for each payload, in the same order. Rank, total, value and label are
 * joined to one text, so a single comparison covers them all.
 */
import { expect, test } from 'vitest';
import { rankSchool } from './rankSchool';
import { schoolRankings } from './schoolRankings';

type Case = {
  is: string;
  by: keyof typeof schoolRankings;
  schools: Record<string, unknown>[];
  /** Of each school in turn: place, value, label. */
  places: (string | null)[];
};

test.each<Case>([
  {
    is: 'the dearest comes first',
    by: 'cost',
    schools: [{ NET_PRICE: 20000 }, { NET_PRICE: '40000' }],
    places: ['2/2 20000 Affordable', '1/2 40000 Above Average'],
  },
  {
    is: 'one known price is no comparison',
    by: 'cost',
    schools: [{ NET_PRICE: 20000 }, { NET_PRICE: '' }],
    places: [null, null],
  },
  {
    is: 'equal values keep their order',
    by: 'earlyCareerSalary',
    schools: [{ EARLY_MEDIAN_EARNINGS: 50000 }, {}, { EARLY_MEDIAN_EARNINGS: 50000 }],
    places: ['1/2 50000 Average Salary', null, '2/2 50000 Average Salary'],
  },
  {
    is: 'graduation rates round up',
    by: 'graduationRate',
    schools: [{ GRS_BACH_4YR_P: '0.571' }, { GRS_BACH_4YR_P: 0.57 }, { GRS_BACH_4YR_P: 0.55 }],
    places: ['1/3 58 Above Average', '2/3 57 Above Average', '3/3 56 Above Average'],
  },
  {
    is: 'teams of men and women count together',
    by: 'numberOfTeams',
    schools: [{ INTC_MEN: '12' }, { INTC_MEN: 9, INTC_WMN: '11 teams' }],
    places: ['2/2 12 Average number of teams', '1/2 20 Above average teams'],
  },
  {
    is: 'a school that tells no shares isn’t diverse, and one group alone is still a place',
    by: 'diversity',
    schools: [{ EN_WHITE_NONHISPANIC_P: 1 }, {}, { EN_WHITE_NONHISPANIC_P: 0.5, EN_ASIAN_NONHISPANIC_P: '0.5' }],
    places: ['2/2 0 Less Diverse', null, '1/2 0.5 Moderately Diverse'],
  },
])('$by: $is', ({ by, schools, places }) => {
  // The index serves as the school's id, so the first school has id 0.
  const ranked = schools.map((payload, inunId) => ({ inunId, payload }));
  const found = ranked.map(({ inunId }) => {
    const place = rankSchool<string>(ranked, schoolRankings[by], inunId);
    // A school without a place stays null here. The value sits under the rule's own field name, so
    // it is read through `field`: a cost of 20000 in second place of two gives "2/2 20000
    // Affordable".
    return place && `${place.rank}/${place.total} ${place[schoolRankings[by].field]} ${place.label}`;
  });
  expect(found).toEqual(places);
});
