/*
 * Passes both questions about store reviews straight on to `expo-store-review`.
 */
import { isAvailableAsync, requestReview } from 'expo-store-review';
import type { IsStoreReviewAvailable, RequestStoreReview } from './storeReview.types';

export const isStoreReviewAvailable: IsStoreReviewAvailable = () => isAvailableAsync();

export const requestStoreReview: RequestStoreReview = () => requestReview();
