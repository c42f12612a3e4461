import { useRouter } from 'expo-router';
import { EmojiTeachingTemplate } from '@/design/teaching/EmojiTeachingTemplate';
import { useSerializedNavigation } from '@/shell/navigation/useSerializedNavigation';

const TEXT = `View a school’s
application deadlines
across early and regular
submissions. ALWAYS
check a school’s website
for their due dates when
you decide to apply!`;

export function SchoolDeadlineTutorialScreen() {
  const router = useRouter();
  const { params, goBack } = useSerializedNavigation();
  return (
    <EmojiTeachingTemplate
      emoji="📅"
      text={TEXT}
      onBack={() => goBack()}
      onNext={() => router.replace({ pathname: '/school/[id]/deadlines', params: { id: String(params.id) } })}
    />
  );
}
