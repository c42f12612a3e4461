export { ButtonsPlaygroundScreen as default } from '@/shell/debug/ButtonsPlaygroundScreen';
