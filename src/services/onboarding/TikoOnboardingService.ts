import type { CommonPowerSyncDatabase } from '@powersync/common';
import { FIRST_SCREEN } from '@/core/sync/priorities';
import { waitForFirstSync, waitForNewSync } from '@/core/sync/waitForFirstSync';
import { WatchingService } from '@/services/events/WatchingService';
import { clearHistory, type HistoryParts } from './clearHistory';
import type { GivenAnswer } from './GivenAnswer';
import { ONBOARDING_QUESTIONS } from './ONBOARDING_QUESTIONS';
import type { OnboardingAnswer } from './OnboardingAnswer';
import type { OnboardingProfile } from './OnboardingProfile';
import type { OnboardingQuestion } from './OnboardingQuestion';
import { findBuiltIn, type QuestionAndAnswer, QuestionCatalogue, readGroup } from './QuestionCatalogue';
import { renderMessage } from './renderMessage';
import { StudentAnswers } from './StudentAnswers';

type NextStep = { question?: OnboardingQuestion; conditionalMessages?: string[] };

/** The questions belong to it: an answer counts once it is known what was asked. */
const allAnswers = `SELECT answer.* FROM user_onboarding_answers answer
  LEFT JOIN onboarding_questions question ON question.id = answer.question_id`;

/** The questionnaire for the screens: the student's answers, what is asked next, the end and a new beginning. */
export class TikoOnboardingService extends WatchingService<{ profile_update: OnboardingAnswer[] }> {
  private readonly supabaseId: string;
  private readonly answers: StudentAnswers;
  private readonly questions: QuestionCatalogue;
  private readonly ready: Promise<void>;
  /** Whether the profile holds what the student has answered on other devices, too. */
  hasAllAnswers = false;

  constructor(db: CommonPowerSyncDatabase, supabaseId: string) {
    super(db, 'TikoOnboardingService', ['profile_update']);
    this.supabaseId = supabaseId;
    this.answers = new StudentAnswers(db, supabaseId);
    this.questions = new QuestionCatalogue(db);
    this.ready = this.initialize();
    this.watch<OnboardingAnswer>(allAnswers, [], async (answers) => {
      await this.ready; // or the first report would come before there is a profile to read
      await this.answers.load();
      this.events.raise('profile_update', answers);
    });
  }

  private async initialize(): Promise<void> {
    const newSync = waitForNewSync(this.db, { priority: FIRST_SCREEN, signal: this.end.signal });
    try {
      await this.db.waitForReady();
      await this.answers.load();
      void this.storeWaitingInTurn(newSync);
      void this.followFirstSync();
    } catch (error) {
      console.error('Error during TikoOnboardingService initialization:', error);
    }
  }

  private async followFirstSync(): Promise<void> {
    try {
      if (!(await waitForFirstSync(this.db, { priority: FIRST_SCREEN, signal: this.end.signal }))) return;
      await this.answers.load();
      this.hasAllAnswers = true;
      await this.reportProfile();
    } catch (error) {
      console.error('[TikoOnboardingService] the first sync could not be followed:', error);
    }
  }

  /** Over a slow network, minutes lie between one step and the next. */
  private async storeWaitingInTurn(newSync: Promise<boolean>): Promise<void> {
    try {
      await this.answers.storeWaiting();
      if (!(await newSync)) return;
      await this.answers.settleWaiting();
      await this.reportProfile();
      if (await waitForFirstSync(this.db, { signal: this.end.signal })) await this.answers.endWaiting();
    } catch (error) {
      console.error('[TikoOnboardingService] waiting answers could not be stored:', error);
    }
  }

  private async reportProfile(): Promise<void> {
    this.events.raise('profile_update', await this.db.getAll<OnboardingAnswer>(allAnswers));
  }

  // ---- the profile

  async ensureInitialized(): Promise<void> {
    await this.ready;
  }

  /** The map itself, which later answers change; null until the stored answers have been read. */
  readonly getProfile = (): OnboardingProfile | null => this.answers.profile;

  /** Grows with every change of the profile. A query whose result depends on the answers has it in its key. */
  get profileRevision(): number {
    return this.answers.revision;
  }

  // ---- answers

  /** Stores the answer; with `next`, also tells what to ask and to say then. Fails when it could not be stored. */
  answerQuestion(questionKey: string, answer: { answer: unknown }, next: false): Promise<undefined>;
  answerQuestion(questionKey: string, answer: { answer: unknown }, next?: true): Promise<NextStep>;
  async answerQuestion(
    questionKey: string,
    { answer = null }: { answer: unknown },
    next = true,
  ): Promise<NextStep | undefined> {
    const question = await this.answers.store(questionKey, answer);
    if (!next) return undefined;
    if (!question) return {};

    const messages = this.getConditionalMessages(question, String(answer));
    return {
      question: await this.questions.findNext(question, answer),
      conditionalMessages: messages.length > 0 ? messages : undefined,
    };
  }

  /** For an answer that couldn't be stored although the student has gone on. */
  keepAnswer(given: GivenAnswer): void {
    this.answers.keep(given);
  }

  /** Tries again what couldn't be stored, and returns the keys of what the database still refuses. */
  storeWaiting(): Promise<Set<string>> {
    return this.answers.storeWaiting();
  }

  /** In order. The first failure ends it; what was stored before stays. */
  async answerQuestions(answers: readonly GivenAnswer[]): Promise<void> {
    for (const { questionKey, answer, isLeft } of answers) {
      if (isLeft) await this.answers.storeIfFirst(questionKey, answer);
      else await this.answerQuestion(questionKey, { answer }, false);
    }
  }

  async answerQuestionById(questionId: string, answer: unknown): Promise<void> {
    const question = await this.questions.find('id', questionId);
    if (question) await this.answerQuestion(question.question_key, { answer }, false);
    else console.error(`Attempted to answer questionId: ${questionId}, but that question does not exist!`);
  }

  /** Stores the answer and returns the question that follows it within the group. */
  async answerGroupQuestion(
    questionKey: string,
    groupCode: string,
    answer: { answer: unknown },
  ): Promise<OnboardingQuestion | undefined> {
    await this.answerQuestion(questionKey, answer, false);
    return this.questions.findNextInGroup(questionKey, groupCode);
  }

  // ---- questions and what is said about them

  /** One entry for each question, or that of one question, which is missing while the question hasn't synced. */
  getQuestionsAndAnswers(): Promise<Record<string, QuestionAndAnswer>>;
  getQuestionsAndAnswers(questionKey: string): Promise<QuestionAndAnswer | undefined>;
  async getQuestionsAndAnswers(questionKey?: string) {
    const found = await this.questions.readWithAnswers(questionKey);
    return questionKey === undefined ? found : found[questionKey];
  }

  getQuestionText(questionKey: string): Promise<string> {
    return this.questions.getText(questionKey);
  }

  /** What to say to the student after this answer. */
  getConditionalMessages(question: Pick<OnboardingQuestion, 'group_code_json'>, answerText: string): string[] {
    return readGroup(question, answerText)?.additional_messages ?? [];
  }

  generateMessage(questionKey: string, answer: unknown): string {
    return renderMessage(questionKey, answer);
  }

  // ---- the end of the questionnaire, and a new beginning

  /** Whether the student has answered the questionnaire's last question, here or on another device. */
  readonly isOnboardingCompleted = async (): Promise<boolean> => {
    try {
      const answer = await this.db.getOptional(
        `SELECT id FROM user_onboarding_answers
         WHERE question_id = ?2 OR question_id IN (SELECT id FROM onboarding_questions WHERE question_key = ?1) LIMIT 1`,
        [ONBOARDING_QUESTIONS.IDENTIFICATION, findBuiltIn(ONBOARDING_QUESTIONS.IDENTIFICATION)?.id],
      );
      return answer !== null;
    } catch (error) {
      console.error('Error checking if onboarding is completed', error);
      return false;
    }
  };

  /**
   * Notes that the student is through, and returns the ids of the schools that they picked on the way. With an `error`
   * the note could not be stored; the schools are worth saving all the same. Never fails.
   */
  readonly completeOnboarding = async (): Promise<{ schoolIds: string[]; error?: unknown }> => {
    const picked: unknown = this.getProfile()?.[ONBOARDING_QUESTIONS.KNOW_COLLEGES_APPLYING];
    const schoolIds = (Array.isArray(picked) ? picked : [])
      .map((school) => String(school?.inum_id))
      .filter((id) => /^[1-9]\d*$/.test(id));
    try {
      await this.answerQuestion(ONBOARDING_QUESTIONS.FINISH, { answer: true }, false);
      return { schoolIds };
    } catch (error) {
      console.error('There was an error completing onboarding:', error);
      return { schoolIds, error };
    }
  };

  /** Forgets the chosen parts of what the student has told the app: all of them, or with a failure none. */
  readonly resetAccount = async (parts: HistoryParts): Promise<void> => {
    try {
      await clearHistory(this.db, this.supabaseId, parts);
    } catch (error) {
      console.error('[resetAccount] Error resetting account data:', error);
      throw error;
    }
    if (parts.resetProfile) this.answers.forget();
  };
}
