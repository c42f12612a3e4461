export { MatchesScreen as default } from '@/lists/recs/MatchesScreen';
