export { FactOrFictionLegacyRedirect as default } from '@/explore/webgame/LegacyGameRedirect';
