import { schoolAttributes } from './schoolAttributes';
import { type BackEndType, type ColumnDeclaration, type TableName, tables } from './tables';

/** One column of a back-end table: how its values are typed for screens. */
export type ColumnDescriptor = {
  column_name: string;
  data_type: BackEndType;
  is_nullable: 'YES' | 'NO';
};

function describe(columns: Record<string, ColumnDeclaration>): ColumnDescriptor[] {
  return Object.entries(columns).map(([column_name, declared]) => ({
    column_name,
    data_type: declared.replace('!', '') as BackEndType,
    is_nullable: declared.endsWith('!') ? 'NO' : 'YES',
  }));
}

const describeTable = (name: TableName, id: ColumnDeclaration = 'uuid!') => describe({ id, ...tables[name].columns });

export const schoolAttributesSchema = describe(schoolAttributes);
export const matchedSchoolsSchema = describeTable('matched_schools', 'bigint!');
/** All may be empty: this table is read by outer joins, and most schools were never saved. */
export const savedSchoolsSchema = describeTable('saved_schools', 'bigint!').map(
  (column): ColumnDescriptor => ({ ...column, is_nullable: 'YES' }),
);
export const userGlobalProgressSchema = describeTable('user_global_progress');
export const promptsJsonSchema = describeTable('prompts_json', 'bigint!');
export const userPromptsSchema = describeTable('user_prompts');
/** With the columns of the same checklist in the CMS. */
export const novariCheckListsSchema = [
  ...describe(tables.checklists.columns),
  ...describe({
    id: 'integer!',
    document_id: 'character varying',
    published_at: 'timestamp without time zone',
    created_by_id: 'integer',
    updated_by_id: 'integer',
    locale: 'character varying',
  }),
];
export const publicUserCheckListsSchema = describeTable('user_checklists');
/** As the requirements query names them: `payload` is the school's there. */
export const applicationRequirementsJsonSchema = [
  ...describeTable('application_requirements_json', 'bigint!').map((column) =>
    column.column_name === 'payload' ? { ...column, column_name: 'requirements_payload' } : column,
  ),
  ...describe({ app_fee: 'integer' }),
];
export const gamesSchema = describeTable('games', 'text!');
export const userProfileSchema = describeTable('users');
export const fastTrackSubmissionsSchema = describeTable('fast_track_submissions');
export const userProfileShareSchema = describeTable('user_profile_share');
export const onboardingQuestionsSchema = describeTable('onboarding_questions');
export const onboarding_question_transitions = describeTable('onboarding_question_transitions');
export const user_onboarding_answers = describeTable('user_onboarding_answers');

const namesOf = (...schemas: ColumnDescriptor[][]) => schemas.flat().map((column) => column.column_name);

// what each query has typed; its other columns stay as the database gives them
export const schoolQueryBaseColumns = namesOf(schoolAttributesSchema);
export const matchedSchoolsColumns = namesOf(matchedSchoolsSchema);
export const savedSchoolsColumns = namesOf(savedSchoolsSchema);
export const checklistColumns = namesOf(novariCheckListsSchema);
export const userChecklistColumns = namesOf(publicUserCheckListsSchema);
export const applicationRequirementsJsonSchoolColumns = schoolQueryBaseColumns;
export const applicationRequirementsJsonColumns = namesOf(applicationRequirementsJsonSchema);
export const gamesColumns = namesOf(gamesSchema);
export const userGlobalProgressColumns = namesOf(userGlobalProgressSchema);
export const userPromptsColumns = namesOf(userPromptsSchema, promptsJsonSchema);
