export { GalleryScreen as default } from '@/design/gallery/GalleryScreen';
