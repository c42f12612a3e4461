export { WebGameScreen as default } from '@/explore/webgame/WebGameScreen';
