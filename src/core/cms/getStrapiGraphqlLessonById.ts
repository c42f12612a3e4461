/*
 * Fetches one lesson by its document id over GraphQL and returns null when the service has none.
 * The id travels as a query variable, never as part of the query text.
 */
import { contentFetcher } from './contentFetcher';
import type { LessonRecord } from './LessonRecord';
import { gql, queryGraphQL } from './queryGraphQL';

const getLessonById = gql`
  query getLessonQuery($documentId: ID!) {
    lesson(documentId: $documentId) {
      documentId
      lesson_key
      title
      subtitle
      media {
        documentId name alternativeText caption width height formats hash ext mime size url previewUrl provider
        provider_metadata createdAt updatedAt publishedAt
      }
      prompt_category { category }
      lesson_learn_more
      lesson_impact
      lesson_impact_md
      lesson_maybe_you
      lesson_outcomes
      lesson_overheard
      lesson_why_it_matters
      lesson_you_should_know
      createdAt
      updatedAt
      publishedAt
    }
  }
`;

export const getStrapiGraphqlLessonById = contentFetcher(
  async (documentId: string) => {
    const data = await queryGraphQL<{ lesson: LessonRecord | null }>(getLessonById, { documentId });
    // Tells two cases apart: no data at all means that the query itself failed, while `{ lesson:
    // null }` is a proper answer about an unknown id and is merely logged.
    if (!data) throw new Error('The answer holds no data');
    if (!data.lesson) console.info(`Lesson with document id ${documentId} does not have any graphql data.`);
    // An answer without the `lesson` key also becomes null, so callers never get undefined from
    // here.
    return data.lesson ?? null;
  },
  { failure: 'GraphQL query for lesson failed: ', fallback: null },
);
