export { BulletinScreen as default } from '@/content/home/BulletinScreen';
