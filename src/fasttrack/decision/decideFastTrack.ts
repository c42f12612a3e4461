import type { CmsFastTrack } from '@/core/cms/CmsSchoolRecord';
import { Utils } from '@/core/utils/Utils';
import type { ClassStanding } from '@/services/fasttrack/getClassStanding';
import { convertGPA } from '@/services/schools/convertGPA';
import type { FastTrackForm } from '../useFastTrackFormStore';

type Answers = Pick<
  FastTrackForm,
  'gpa' | 'outOf' | 'program' | 'yearsHighSchoolMath' | 'yearsHighSchoolScience' | 'yearsHighSchoolForeignLanguage'
>;
type Rules = Partial<
  Pick<CmsFastTrack, 'acceptance_criterion' | 'scholarship_points_criterion' | 'scholarship_tiers'>
> | null;

type FastTrackCase = {
  answers: Answers;
  classStanding?: ClassStanding;
  rules?: Rules;
  /** The school asks for more years of math and science. */
  hasOwnYearRules: boolean;
};

/** `scholarship`: dollars; null without an acceptance. */
export type FastTrackDecision = { isAccepted: boolean; scholarship: number | null };

/** A GPA of 3.33 is 3.3299… after its way through the percentage. */
const TOLERANCE = 1e-9;
const demandingPrograms = /nursing|engineering/i;

/** The school's answer, by the rules that it gave us. */
export function decideFastTrack(fastTrack: FastTrackCase): FastTrackDecision {
  const isAccepted = isAcceptedBy(fastTrack);
  return { isAccepted, scholarship: isAccepted ? findScholarship(fastTrack) : null };
}

function isAcceptedBy({ answers, classStanding, rules, hasOwnYearRules }: FastTrackCase): boolean {
  if (!classStanding) return false;
  const math = toYears(answers.yearsHighSchoolMath);
  const science = toYears(answers.yearsHighSchoolScience);
  if (hasOwnYearRules && Math.min(math, science) < (demandingPrograms.test(answers.program ?? '') ? 4 : 3))
    return false;

  const values: Record<string, number> = {
    gpa_numerator: toFourPoints(answers),
    gpa_denominator: answers.outOf,
    yearsHighSchoolMath: math,
    yearsHighSchoolScience: science,
    yearsHighSchoolForeignLanguage: toYears(answers.yearsHighSchoolForeignLanguage),
  };
  return (rules?.acceptance_criterion ?? []).every((criterion) => {
    const isForJuniors = criterion.class_standing_modifier === 'junior' && classStanding === 'junior';
    const minimum = (isForJuniors ? criterion.modifier_minimum : null) ?? criterion.minimum_threshold ?? 0;
    return (values[criterion.criterion_type ?? ''] ?? 0) >= minimum - TOLERANCE;
  });
}

/** The GPA is worth points, and the points lie below the upper end of a tier. */
function findScholarship({ answers, classStanding, rules }: FastTrackCase): number {
  const gpa = Utils.epsilonRound(toFourPoints(answers));
  const band = rules?.scholarship_points_criterion?.find(
    ({ criterion_type, class_standing_modifier: standing, minValue, maxValue }) =>
      criterion_type === 'gpa' &&
      (!standing || standing === classStanding) &&
      (minValue ?? 0) <= gpa &&
      gpa <= (maxValue ?? 0),
  );
  if (!band) return 0;
  const tiers = [...(rules?.scholarship_tiers ?? [])].sort((one, other) => toPoints(one) - toPoints(other));
  return tiers.find((tier) => toPoints(tier) >= (band.points ?? 0))?.amount ?? 0;
}

const toFourPoints = ({ gpa, outOf }: Answers) => convertGPA(gpa, outOf, 4);
const toPoints = ({ points_threshold }: { points_threshold: number | null }) => points_threshold ?? 0;
/** "5+" is 5, nothing is 0. */
const toYears = (answer = '') => Number(answer.replace(/[^\d.-]/g, ''));
