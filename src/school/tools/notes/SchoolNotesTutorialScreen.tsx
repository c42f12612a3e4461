/*
 * Explains the notes before the student writes any. Going on replaces this page with the notes
 * page, so going back from there doesn't lead through the explanation again.
 */
import { useRouter } from 'expo-router';
import { EmojiTeachingTemplate } from '@/design/teaching/EmojiTeachingTemplate';
import { useSerializedNavigation } from '@/shell/navigation/useSerializedNavigation';

/**
 * Line breaks in a template literal are kept, and indentation would be too.
 */
const TEXT = `Privately record what you
do (and do not) like about
this school.

These notes are for your
eyes only. Your inputs will
help improve your future
matches!`;

export function SchoolNotesTutorialScreen() {
  const router = useRouter();
  const { params, goBack } = useSerializedNavigation();
  return (
    <EmojiTeachingTemplate
      emoji="📓"
      text={TEXT}
      onBack={() => goBack()}
      onNext={() => router.replace({ pathname: '/school/[id]/take-notes', params: { id: String(params.id) } })}
    />
  );
}
