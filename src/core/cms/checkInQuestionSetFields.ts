import { segmentFields } from './segmentFields';

/** What both check-in queries ask of a question set. */
export const checkInQuestionSetFields = `
  documentId
  release_date
  expiration_date
  name
  questions {
    id
    check_in_question {
      documentId
      title
      optional
      hint
      icon { url }
      question {
        __typename
        ... on ComponentCheckInQuestionFreeTextQuestion { id }
        ... on ComponentCheckInQuestionDropdownQuestion { id multiple type }
        ... on ComponentCheckInQuestionSlideQuestion { id slide_item { label value } }
        ... on ComponentCheckInQuestionMultiQuestion { id multiple multi_item { id label media { url } } }
      }
    }
  }
  cohorts { name segments { ${segmentFields} } }
`;
