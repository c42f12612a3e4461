import type { Href } from 'expo-router';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { useSerializedNavigation } from '@/shell/navigation/useSerializedNavigation';
import { MessagePage } from './MessagePage';

export function AccountDetailsUpdatedScreen() {
  const { params, router, goBackWithDismiss } = useSerializedNavigation();

  const goBack = () => {
    const { returnTo } = params;
    // only to a page of this app: the parameter can come with a link
    if (returnTo && /^\/(?!\/)/.test(returnTo)) router.dismissTo(returnTo as Href);
    // this page and the form
    else goBackWithDismiss(1);
  };

  return (
    <MessagePage
      picture={ThiingsIndex.jobApplicationForm}
      title="All set!"
      text="Your account details were updated successfully."
      onBack={goBack}
    >
      <NovariButton type="primary" size="xl" title="Back" onPress={goBack} />
    </MessagePage>
  );
}
