import { create } from 'zustand';
import { resettableStores } from '@/core/storage/resettableStores';

export type ProviderQuestion = { category: string; question: string };

type ProviderContactStore = {
  /** What the student confirms at the end. */
  defaultValues: { phone: string; email: string };
  questions: ProviderQuestion[];
  /** The letter that was written for the student last. */
  emailResponse: string;
  init: (phone: string, email: string) => void;
  setQuestions: (questions: ProviderQuestion[]) => void;
  setEmailResponse: (emailResponse: string) => void;
};

/** What the concierge's pages know of each other. */
export const useProviderContactStore = create<ProviderContactStore>()((set) => ({
  defaultValues: { phone: '', email: '' },
  questions: [],
  emailResponse: '',
  init: (phone, email) => set({ defaultValues: { phone, email }, questions: [] }),
  setQuestions: (questions) => set({ questions }),
  setEmailResponse: (emailResponse) => set({ emailResponse }),
}));
resettableStores.register(useProviderContactStore);
