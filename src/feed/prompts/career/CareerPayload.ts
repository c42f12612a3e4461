import type { UserPrompt } from '@/services/prompts/UserPrompt';
import type { MediaPayload } from '../base/mediaPayload';

/** What a career's card tells; editors may leave out any of it. */
type CareerPayload = MediaPayload & {
  /** In markdown. */
  responsibilities?: string | null;
  /** Parted by ";", as the related careers are. */
  certifications?: string | null;
  related_careers?: string | null;
  /** 0 to 5 */
  wage_score?: number | null;
  industry_growth?: string | null;
  wage_growth?: string | null;
};

export const readCareerPayload = ({ prompt_payload }: UserPrompt) => (prompt_payload ?? {}) as CareerPayload;
