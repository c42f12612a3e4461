import { FastTrackStatus, type FastTrackSubmission } from './FastTrackSubmission';

/** The page of the fast track that a decided form leads to; undefined while there is no decision. */
export function getFastTrackStep(
  submission: Pick<FastTrackSubmission, 'status' | 'mailing_address'> | null | undefined,
): 'share' | 'address' | 'need-more-time' | undefined {
  switch (submission?.status) {
    case FastTrackStatus.Accepted:
      return submission.mailing_address ? 'share' : 'address';
    case FastTrackStatus.DeferredFollowUp:
    case FastTrackStatus.DeferredDoNotFollowUp:
      return 'need-more-time';
  }
}
