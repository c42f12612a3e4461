export { ContactAllSetScreen as default } from '@/institutions/concierge/ContactAllSetScreen';
