export { MediaGalleryScreen as default } from '@/media/gallery/MediaGalleryScreen';
