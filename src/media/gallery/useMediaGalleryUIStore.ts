import { create } from 'zustand';

type MediaGalleryUI = {
  /** From then on the student decides about the strip of thumbnails, for this visit. */
  hasUserToggledThumbnails: boolean;
  setHasUserToggledThumbnails: (hasToggled: boolean) => void;
  reset: () => void;
};

export const useMediaGalleryUIStore = create<MediaGalleryUI>()((set) => ({
  hasUserToggledThumbnails: false,
  setHasUserToggledThumbnails: (hasUserToggledThumbnails) => set({ hasUserToggledThumbnails }),
  reset: () => set({ hasUserToggledThumbnails: false }),
}));
