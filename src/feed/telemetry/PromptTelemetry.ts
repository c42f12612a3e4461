import type { PromptTelemetryData } from '@/services/prompts/PromptTelemetryData';
import type { UserPrompt } from '@/services/prompts/UserPrompt';

/** Times one look at one card, in milliseconds since 1970. */
export class PromptTelemetry {
  readonly prompt: UserPrompt;
  private readonly viewStartTime = Date.now();
  private viewEndTime: number | null = null;

  constructor(prompt: UserPrompt) {
    this.prompt = prompt;
  }

  /** Only the first end counts: the answer, or the moment when the student moves on. */
  markEnd(): void {
    this.viewEndTime ??= Date.now();
  }

  getTelemetryData({ isNoReaction = false } = {}): PromptTelemetryData {
    return {
      promptId: this.prompt.prompt_id,
      viewStartTime: this.viewStartTime,
      viewEndTime: this.viewEndTime,
      firstActionTime: null,
      firstAction: null,
      dwellTime: (this.viewEndTime ?? Date.now()) - this.viewStartTime,
      priorViewCount: this.prompt.prompt_state.view_count ?? 0,
      isNoReaction,
    };
  }
}
