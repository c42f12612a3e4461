/** What a tag's code stands for; an emoji is kept as the text of its code point. */
type TagInfo = { emoji: string; badgeTitle: string };

/**
 * Keys are matched exactly, and SchoolTagsAccordion draws no pill for a tag whose code isn't here,
 * so renaming or removing a key makes its tags vanish without an error. The accordion takes just
 * the emoji from an entry and shows the tag's own title, so a changed badgeTitle doesn't alter
 * those pills. Each emoji has to be "U+" and a single hexadecimal code point, because
 * unicodeToEmoji reads one number; emoji joined from several code points don't fit this form.
 * Different codes may share an emoji.
 */
const tags: Record<string, TagInfo> = {
  areaPublicTransit: { emoji: 'U+1F689', badgeTitle: 'Public Transit' },
  areaBikeableCampus: { emoji: 'U+1F6B2', badgeTitle: 'Bike Friendly' },
  generalRelaffiliationCatholic: { emoji: 'U+1F54A', badgeTitle: 'Catholic' },
  generalRelaffiliationChristian: { emoji: 'U+1F54A', badgeTitle: 'Christian' },
  campusQuarterly: { emoji: 'U+1F5D3', badgeTitle: 'Quarter System' },
  campusThemedHousing: { emoji: 'U+1F3E0', badgeTitle: 'Themed Housing' },
  campusWellnessHousing: { emoji: 'U+1F3E0', badgeTitle: 'Wellness Housing' },
  campusLGBTQHousing: { emoji: 'U+1F3E0', badgeTitle: 'LGBTQ+ Housing' },
  generalLanguageRequirement: { emoji: 'U+1F5E3', badgeTitle: 'No Language' },
  campusLateNightTransport: { emoji: 'U+1F68C', badgeTitle: 'PM Transport' },
  campusCarAccess: { emoji: 'U+1F699', badgeTitle: 'Cars Allowed' },
  campusHousingMale: { emoji: 'U+1F3E0', badgeTitle: 'Male Housing' },
  campusHousingFemale: { emoji: 'U+1F3E0', badgeTitle: 'Female Housing' },
  campusHospital: { emoji: 'U+1F3E5', badgeTitle: 'Campus Hospital' },
  campusHealthClinic: { emoji: 'U+1F469', badgeTitle: 'Health Clinic' },
  campusWomensHealth: { emoji: 'U+1F469', badgeTitle: "Women's Health" },
  generalTestOptional: { emoji: 'U+1F7E1', badgeTitle: 'Test Optional' },
  campusAllMale: { emoji: 'U+1F468', badgeTitle: 'Male Student Body' },
  campusAllFemale: { emoji: 'U+1F469', badgeTitle: 'Female Student Body' },
  diversityHBCU: { emoji: 'U+2B1B', badgeTitle: 'HBCU' },
  diversityHSI: { emoji: 'U+1F7EB', badgeTitle: 'HSI' },
  extrasNewspaper: { emoji: 'U+1F5DE', badgeTitle: 'Campus Paper' },
  extrasROTC: { emoji: 'U+1F396', badgeTitle: 'ROTC' },
  extrasDance: { emoji: 'U+1F483', badgeTitle: 'Dance Team' },
  extrasDebate: { emoji: 'U+2696', badgeTitle: 'Debate Team' },
  extrasChorus: { emoji: 'U+1F3B5', badgeTitle: 'Chorus' },
  extrasHackathons: { emoji: 'U+2328', badgeTitle: 'Hackathons' },
  extrasVolunteering: { emoji: 'U+1FAF6', badgeTitle: 'Volunteering' },
  extrasMockTrial: { emoji: 'U+2696', badgeTitle: 'Mock Trial Team' },
  extrasModelUN: { emoji: 'U+1F30E', badgeTitle: 'Model UN Team' },
  extrasMarchingBand: { emoji: 'U+1F941', badgeTitle: 'Marching Band' },
  extrasEMT: { emoji: 'U+1F691', badgeTitle: 'Student EMT' },
  extrasCompetitiveGaming: { emoji: 'U+1F3AE', badgeTitle: 'E-Sports' },
  extrasLitMag: { emoji: 'U+1F4D2', badgeTitle: 'Literary Magazine' },
  extrasYearbook: { emoji: 'U+1F4F8', badgeTitle: 'Yearbook' },
  extrasStudentGov: { emoji: 'U+1F5F3', badgeTitle: 'Student Government' },
  extrasRadio: { emoji: 'U+1F399', badgeTitle: 'Radio' },
  extrasTelevision: { emoji: 'U+1F4FA', badgeTitle: 'TV Station' },
  generalThreeTwo: { emoji: 'U+23E9', badgeTitle: '3-2 Program' },
  generalAPCredit: { emoji: 'U+2611', badgeTitle: 'AP Credit' },
  generalOnlineClass: { emoji: 'U+1F5A5', badgeTitle: 'Online Classes' },
  generalTestBlind: { emoji: 'U+1F7E2', badgeTitle: 'Test Blind' },
  generalCoreCurriculum: { emoji: 'U+1F4DA', badgeTitle: 'Core Courses' },
  generalDeferredAdmissions: { emoji: 'U+23F8', badgeTitle: 'Deferred Admission' },
  generalEarlyAction: { emoji: 'U+1F4C6', badgeTitle: 'Early Action' },
  generalEarlyDecision: { emoji: 'U+1F4C6', badgeTitle: 'Early Decision' },
  financialaidQuestbridge: { emoji: 'U+1F4B0', badgeTitle: 'Questbridge' },
  diversityDreamer: { emoji: 'U+1F98B', badgeTitle: 'Dreamer' },
};

/** Nothing for a code that the app doesn't know. */
export function getTagInfoByID(code: string): TagInfo | undefined {
  // Plain indexing would also find what every object inherits: a code such as "toString" would
  // give a function, which passes the caller's check for a missing entry and then has no emoji to
  // convert. A tag without a code arrives as an empty text, which matches no key.
  return Object.hasOwn(tags, code) ? tags[code] : undefined;
}

/** "U+1F689" → "🚉" */
export function unicodeToEmoji(text: string): string {
  // Cuts off the "U+" and reads the rest in base 16: "1F689" becomes 128649. Most of these code
  // points lie above FFFF and need two UTF-16 units, which fromCodePoint makes and fromCharCode
  // would not. Text without hexadecimal digits after the prefix gives NaN, and fromCodePoint
  // throws a RangeError on it.
  return String.fromCodePoint(Number.parseInt(text.slice(2), 16));
}
