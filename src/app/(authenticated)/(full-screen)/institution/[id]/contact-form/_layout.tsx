export { ProviderContactLayout as default } from '@/institutions/concierge/ProviderContactLayout';
