import { type Href, useLocalSearchParams, useRouter } from 'expo-router';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { MessagePage } from './MessagePage';

export function AccountDetailsUpdatedScreen() {
  const router = useRouter();
  const { returnTo } = useLocalSearchParams<{ returnTo?: string }>();

  const goBack = () => {
    // only to a page of this app: the parameter can come with a link
    if (returnTo && /^\/(?!\/)/.test(returnTo)) router.dismissTo(returnTo as Href);
    else router.dismiss(2);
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
