/** "an urban planner", "a user researcher"; small letters, as within a sentence. */
export const withArticle = (job: string) => `${/^([aeio]|ur)/i.test(job) ? 'an' : 'a'} ${job.toLowerCase()}`;
