export { InviteLink as default } from '@/shell/attribution/InviteLink';
