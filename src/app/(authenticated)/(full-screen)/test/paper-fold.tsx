export { PaperFoldingPOC as default } from '@/shell/trials/PaperFoldingPOC';
