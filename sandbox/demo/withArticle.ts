/** "an electrician", "a nurse"; small letters, as within a sentence. */
export const withArticle = (job: string) => `${/^[aeio]/i.test(job) ? 'an' : 'a'} ${job.toLowerCase()}`;
