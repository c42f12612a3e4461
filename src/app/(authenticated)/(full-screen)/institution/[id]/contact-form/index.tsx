export { ProviderContactIndexScreen as default } from '@/institutions/concierge/ProviderContactIndexScreen';
