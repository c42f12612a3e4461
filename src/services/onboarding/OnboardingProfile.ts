/**
 * The student's latest answers by stored question key. What an answer looks like is up to the question's page: a text,
 * a number, a list of codes, a record; null when it was skipped.
 */
// biome-ignore lint/suspicious/noExplicitAny: each reader knows the form of the answers that it reads
export type OnboardingProfile = Record<string, any>;
