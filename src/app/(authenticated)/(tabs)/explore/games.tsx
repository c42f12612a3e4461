export { GamesScreen as default } from '@/explore/games/GamesScreen';
