/*
 * Says that reviews are available and only reports each request, as no store is asked.
 */
import { report } from './report.web';
import type { IsStoreReviewAvailable, RequestStoreReview } from './storeReview.types';

export const isStoreReviewAvailable: IsStoreReviewAvailable = async () => true;

export const requestStoreReview: RequestStoreReview = async () => report('storeReview', 'request');
