export { SchoolDeeplinkAlias as default } from '@/shell/attribution/SchoolDeeplinkAlias';
