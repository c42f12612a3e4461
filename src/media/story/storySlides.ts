import type { CmsFeaturedContent } from '@/core/cms/CmsMediaItem';

export type StorySlide = {
  key: string;
  title: string;
  subtitle: string;
  /** Empty when the slide has no picture. */
  image: string;
  cta: CmsFeaturedContent['cta'];
};

/** The first size of a picture that is there. */
type Size = 'large' | 'medium' | 'small' | 'thumbnail';

/** What a story shows, slide by slide. */
export function toStorySlides(story: Pick<CmsFeaturedContent, 'title' | 'slides' | 'cta'>, sizes: readonly Size[]) {
  return (story.slides ?? []).map(({ subtitle, media }, index): StorySlide => {
    const size = sizes.find((name) => media?.formats?.[name]?.url);
    return {
      key: String(index),
      title: story.title ?? '',
      subtitle: subtitle ?? '',
      image: (size && media?.formats?.[size]?.url) ?? '',
      cta: story.cta,
    };
  });
}
