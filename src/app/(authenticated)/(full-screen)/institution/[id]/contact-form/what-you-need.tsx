export { WhatYouNeedScreen as default } from '@/institutions/concierge/WhatYouNeedScreen';
