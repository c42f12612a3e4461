import { isPage } from '@/core/utils/isPage';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { useSerializedNavigation } from '@/shell/navigation/useSerializedNavigation';
import { MessagePage } from './MessagePage';

export function AccountDetailsUpdatedScreen() {
  const { params, router, goBackWithDismiss } = useSerializedNavigation();

  const goBack = () => {
    const { returnTo } = params;
    // only to a page of this app: the parameter can come with a link
    if (isPage(returnTo)) router.dismissTo(returnTo);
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
