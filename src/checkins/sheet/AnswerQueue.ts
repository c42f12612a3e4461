import type { CheckInAnswerToSave } from '@/services/checkins/useCheckInSaveAnswerMutation';

/** Saves answers one after the other. One that failed stays, and is tried again with the next. */
export class AnswerQueue {
  private readonly save: (answer: CheckInAnswerToSave) => Promise<void>;
  /** By question: what isn't saved yet. */
  private readonly waiting = new Map<string, CheckInAnswerToSave>();
  private work = Promise.resolve();

  constructor(save: (answer: CheckInAnswerToSave) => Promise<void>) {
    this.save = save;
  }

  /** Resolves when this answer and all before it are saved, and rejects when one of them isn't. */
  add(answer: CheckInAnswerToSave): Promise<void> {
    this.waiting.set(answer.strapi_document_id, answer);
    this.work = this.work.catch(() => {}).then(() => this.saveAll());
    return this.work;
  }

  private async saveAll(): Promise<void> {
    for (const [question, answer] of this.waiting) {
      await this.save(answer);
      if (this.waiting.get(question) === answer) this.waiting.delete(question);
    }
  }
}
