export { HighlightsScreen as default } from '@/explore/highlights/HighlightsScreen';
