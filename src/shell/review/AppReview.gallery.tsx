/*
 * Gallery entry that puts the review question by hand, through the modal's ref. The second button
 * sets the last version that asked to 0.0.1 in the activity store, as if an earlier build had done
 * it.
 */
import { useRef } from 'react';
import { NovariButton } from '@/design/buttons/NovariButton';
import { useUserActivityStore } from '../activity/useUserActivityStore';
import { AppReviewModal, type AppReviewModalHandle } from './AppReviewModal';

function Gallery() {
  const modal = useRef<AppReviewModalHandle>(null);
  return (
    <>
      <NovariButton type="primary" size="lg" title="Ask once" onPress={() => modal.current?.askForReview()} />
      <NovariButton
        type="secondary"
        size="lg"
        title="As after an update"
        onPress={() => useUserActivityStore.setState({ lastAppReviewBuildVersionShown: '0.0.1' })}
      />
      <AppReviewModal ref={modal} />
    </>
  );
}

export default { title: 'App review', Gallery };
