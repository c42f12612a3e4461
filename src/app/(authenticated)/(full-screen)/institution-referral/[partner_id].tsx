export { InstitutionReferralScreen as default } from '@/institutions/referral/InstitutionReferralScreen';
