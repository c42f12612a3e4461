export { ZadEzudLegacyRedirect as default } from '@/explore/webgame/LegacyGameRedirect';
