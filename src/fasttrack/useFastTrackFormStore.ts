import { create } from 'zustand';
import { resettableStores } from '@/core/storage/resettableStores';

export type FastTrackHighSchool = { name: string; ceeb: string; city?: string; state?: string };

export type FastTrackForm = {
  firstName: string;
  lastName: string;
  gpa: number;
  /** The scale of the GPA: 4, 12 or 100. */
  outOf: number;
  highSchool?: FastTrackHighSchool;
  /** The code of the major. */
  program: string | null;
  /** "1" to "4", or "5+". */
  yearsHighSchoolScience: string;
  yearsHighSchoolMath: string;
  /** Missing where it isn't asked. */
  yearsHighSchoolForeignLanguage?: string;
  zipCode: string;
  /** Two letters. */
  state: string;
  /** With calling code, such as "+12195550102". */
  phone: string;
  email: string;
  addressLine1: string;
  city: string;
  /** Dollars; null without an acceptance. */
  scholarshipAmount: number | null;
};

type FastTrackFormStore = {
  form: FastTrackForm;
  /** The last step is done. */
  isSent: boolean;
  /** INUN ids of the schools that have told a parent. */
  sharedWithParent: number[];
  setFormFields: (fields: Partial<FastTrackForm>) => void;
  setSent: (isSent: boolean) => void;
  addSharedWithParent: (schoolId: number) => void;
  reset: () => void;
};

const atFirst = {
  form: {
    firstName: '',
    lastName: '',
    gpa: 0,
    outOf: 4,
    program: null,
    yearsHighSchoolScience: '',
    yearsHighSchoolMath: '',
    zipCode: '',
    state: '',
    phone: '',
    email: '',
    addressLine1: '',
    city: '',
    scholarshipAmount: null,
  } satisfies FastTrackForm,
  isSent: false,
  sharedWithParent: [],
};

/** The answers on their way from page to page. They are never stored: only the finished form is. */
export const useFastTrackFormStore = create<FastTrackFormStore>()((set) => ({
  ...atFirst,
  setFormFields: (fields) => set(({ form }) => ({ form: { ...form, ...fields } })),
  setSent: (isSent) => set({ isSent }),
  addSharedWithParent: (schoolId) =>
    set(({ sharedWithParent }) => ({ sharedWithParent: [...sharedWithParent, schoolId] })),
  reset: () => set(atFirst),
}));
resettableStores.register(useFastTrackFormStore);
