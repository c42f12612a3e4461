/** Whether this phone can ask for a review without leaving the app. */
export type IsStoreReviewAvailable = () => Promise<boolean>;

/** Lets the store ask for stars. The store decides whether it really does, and tells no answer. */
export type RequestStoreReview = () => Promise<void>;
