export { CSSPaperFoldingPOC as default } from '@/shell/trials/CSSPaperFoldingPOC';
