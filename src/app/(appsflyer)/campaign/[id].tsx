export { CampaignLink as default } from '@/shell/attribution/CampaignLink';
