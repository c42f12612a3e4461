export { EssayNotesDetailScreen as default } from '@/applications/essays/EssayNotesDetailScreen';
