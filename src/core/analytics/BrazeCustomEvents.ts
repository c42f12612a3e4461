/*
 * Turns what happens in the app into named events for two services. Every method reports to
 * marketing through `log`, and a few also report to attribution through `attribute`. Both helpers
 * run the call inside `quietly`, so an error thrown by a service ends as a console warning and the
 * caller carries on. The methods return nothing, so callers simply fire them at the moment
 * something happens.
 */
import type { BulletinRecord } from '@/core/cms/BulletinRecord';
import type { CheckInQuestionSet } from '@/core/cms/CheckInQuestionSet';
import type { CmsEntry } from '@/core/cms/CmsEntry';
import { attribution } from '@/platform/attribution';
import { marketing } from '@/platform/marketing';

/**
 * Missing ids are allowed and mostly passed on as they are; `schoolOpened` is the one that checks
 * its user id first.
 */
type Id = string | number | null | undefined;
type Properties = Record<string, unknown>;
/**
 * This and `Named` ask for the one field that is read, so callers can hand over their larger
 * objects unchanged.
 */
type Entity = { entityId: Id };
type Named = { name: string | null | undefined };

/** Whatever goes wrong in the telling must not disturb what is told about. */
function quietly(event: string, tell: () => void) {
  // `tell` has to be a function: if the service were called in the argument list, its error would
  // be thrown before this `try` begins.
  try {
    tell();
  } catch (error) {
    console.warn(`[analytics] ${event} was not sent:`, error);
  }
}

const log = (event: string, properties?: Properties) =>
  quietly(event, () => marketing.logCustomEvent(event, properties));

/**
 * Failures come back in two ways: one thrown during the call is caught by `quietly`, one reported
 * by the service goes to `onError`. Unless a caller passes its own callbacks, both outcomes just
 * go to the console.
 */
const attribute = (event: string, values: Properties, onSuccess = console.info, onError = console.error) =>
  quietly(event, () => attribution.logEvent(event, values, onSuccess, onError));

/** Every event that the app reports. Property names differ from event to event: campaigns already rely on them. */
export const BrazeCustomEvents = {
  // Each service has its own `quietly`, so the second call happens even if the first one throws.
  // Here the two get different event names and property names, whereas the other events sent to
  // both share one name.
  accountCreated(userId: Id, registrationMethod: string) {
    log('AccountCreated', { registration_method: registrationMethod });
    attribute(
      'af_complete_registration',
      { user_id: userId, af_registration_method: registrationMethod },
      (answer) => console.info('AppsFlyer AccountCreated event logged:', answer),
      (error) => console.error('AppsFlyer AccountCreated event error:', error),
    );
  },
  // The user id goes to attribution alone; the marketing event has no properties.
  onboardingCompleted(userId: Id) {
    log('OnboardingCompleted');
    attribute('OnboardingCompleted', { user_id: userId });
  },
  // The event strings here don't follow the method names. Renaming a method is harmless, but
  // changing a string starts a different event.
  tutorialSkipped: () => log('Tutorial_1_Skipped'),
  tutorialCompleted: () => log('Tutorial_2_Complete'),
  referralCodeShared: (userId: Id, referralLink: string) => log('ReferralShared', { userId, referralLink }),
  affiliateLogged: (userId: Id, customerId: Id, affiliate: string) =>
    log('AffiliateLogged', { userId, customerId, affiliate }),
  personalPlanUnlocked: (price: number | string) => log('PersonalPlanUnlocked', { price }),

  // Marketing hears of each opening, attribution only when there is a user id: null, undefined, 0
  // and an empty string all skip the second call.
  schoolOpened(institution: string | null | undefined, inunId: Id, userId: Id) {
    log('SchoolOpened', { inun_ID: inunId, institution });
    if (userId) attribute('SchoolOpened', { user_id: userId });
  },
  institutionSaved: (inunId: Id) => log('InstitutionSaved', { inun_ID: inunId }),
  // Takes an object where `institutionSaved` takes a bare id, yet both send the id as `inun_ID`,
  // so saves and removals can be matched.
  institutionRemoved: ({ entityId }: Entity) => log('InstitutionRemoved', { inun_ID: entityId }),
  matchReceived: (inunId: Id) => log('MatchReceived', { inun_ID: inunId }),
  matchDismissed: ({ entityId }: Entity) => log('MatchDismissed', { inun_ID: entityId }),
  /** `rating` counts from 0: stars minus 1. */
  schoolRanked: (id: Id, rating: number) => log('SchoolRanked', { inun_ID: id, rating }),
  schoolNoteTaken: (inunId: Id, notes: string, attributes: unknown[]) =>
    log('SchoolNoteTaken', { inun_ID: inunId, notes, attributes }),
  schoolContacted: (id: Id, institution: string | null | undefined, userId: Id) =>
    log('SchoolContacted', { inun_ID: id, institution, userId }),
  // The properties are written in shorthand, so the parameter names are the names that the service
  // receives. Renaming `inun_id` here would rename it in the event.
  mediaRequested: (inun_id: Id, name: string | null | undefined) => log('MediaRequested', { inun_id, name }),

  schoolPrepareStepComplete: ({ entityId, name }: Entity & Named, step: string) =>
    log('SchoolPrepareStepComplete', { inumId: entityId, institution: name, step }),
  schoolReminderSet: ({ name }: Named, deadline: unknown) => log('SchoolReminderSet', { institution: name, deadline }),
  schoolReminderCanceled: ({ name }: Named, deadline: unknown) =>
    log('SchoolReminderCanceled', { institution: name, deadline }),
  // `time` is the moment of the call, in UTC, and not a time taken from the task.
  taskCompleted: ({ checklistId, taskId, taskName }: { checklistId: Id; taskId: Id; taskName: string }) =>
    log('TaskCompleted', {
      time: new Date().toISOString(),
      checklist_id: checklistId,
      task_id: taskId,
      task_name: taskName,
    }),
  applicationStatusUpdated: ({ inunId, statusName }: { inunId: Id; statusName: string }) =>
    log('ApplicationStatusUpdated', { inun_ID: inunId, StatusName: statusName }),
  // The four fields are listed one by one, so further fields on the object that a caller passes in
  // are not sent along.
  fastTrackSubmitted: ({
    inun_id,
    ...student
  }: {
    inun_id: Id;
    first_name: string;
    last_name: string;
    status: string;
  }) =>
    log('FastTrackSubmitted', {
      inun_ID: inun_id,
      first_name: student.first_name,
      last_name: student.last_name,
      status: student.status,
    }),

  // Without a lesson no event is sent. Otherwise the object itself becomes the properties, so a
  // field added to a lesson shows up in the event as well.
  lessonOpened(lesson?: Properties | null) {
    if (lesson) log('LessonOpened', lesson);
  },
  // Sends the object as it is, whereas `preferenceUpdated` picks three fields.
  preferenceCaptured: (preference: Properties) => log('PreferenceCaptured', preference),
  preferenceUpdated: ({
    promptId,
    promptTitle,
    newReaction,
  }: {
    promptId: Id;
    promptTitle: string;
    newReaction: string;
  }) => log('PreferenceUpdated', { promptId, promptTitle, newReaction }),
  // `type` is the same for every quiz; the id and name tell them apart.
  resultShared: (quizId: Id, quizName: string, quizResult: unknown) =>
    log('ResultShared', { type: 'Zadezud', quizId, quizName, quizResult }),

  // Marketing learns about the game and attribution about the player: `supabase_id` appears only
  // in the second event, as `user_id`.
  gameStarted(game: { id: Id; title: string; gameType: string; source: string; supabase_id: string }) {
    log('GameStarted', { gameId: game.id, gameName: game.title, gameType: game.gameType, source: game.source });
    attribute('GameStarted', { user_id: game.supabase_id });
  },
  // A game without a result still counts as finished; `result` and `resultDescription` are then
  // undefined. `source` is sent at the start only, so `gameId` is what links the two events.
  gameFinished: (game: { id: Id; title: string; gameType: string; result?: unknown; resultDescription?: unknown }) =>
    log('GameFinished', {
      gameId: game.id,
      gameName: game.title,
      gameType: game.gameType,
      result: game.result,
      resultDescription: game.resultDescription,
    }),

  // A bulletin without a call to action is reported with an undefined `url`.
  bulletinClicked: ({ documentId, title, cta }: Pick<BulletinRecord, 'documentId' | 'title' | 'cta'>) =>
    log('BulletinClicked', { documentId, title, url: cta?.url }),
  bulletinDismissed: ({ documentId, title }: Pick<BulletinRecord, 'documentId' | 'title'>) =>
    log('BulletinDismissed', { documentId, title }),
  // The name of the question set is sent as `title`, the same property that the bulletin events
  // use.
  checkInStarted: ({ documentId, name }: Pick<CheckInQuestionSet, 'documentId' | 'name'>) =>
    log('CheckInStarted', { documentId, title: name }),
  checkInCompleted: ({ documentId, name }: Pick<CheckInQuestionSet, 'documentId' | 'name'>) =>
    log('CheckInCompleted', { documentId, title: name }),

  backpackOpened: () => log('BackpackOpened'),
  fabClicked: ({ itemName, route, menuGroup }: { itemName: string; route: string; menuGroup: string }) =>
    log('FABClicked', { itemName, route, menuGroup }),
  searchLogged: ({ query, source, hasFilters }: { query: string; source: string; hasFilters: boolean }) =>
    log('SearchLogged', { query, source, hasFilters }),
  resourceViewed: (resource: { resourceId: Id; resourceTitle: string; platform: string; tag: string }) =>
    log('ResourceViewed', {
      resourceId: resource.resourceId,
      resourceTitle: resource.resourceTitle,
      platform: resource.platform,
      tag: resource.tag,
    }),
  scholarshipSaved: ({ id, attributes }: CmsEntry<Named>) =>
    log('ScholarshipSaved', { name: attributes.name, documentId: id }),
  scholarshipCollectionViewed: ({ id, attributes }: CmsEntry<Named>) =>
    log('ScholarshipCollectionViewed', { name: attributes.name, documentId: id }),
};
