export { ShaderPOCScreen as default } from '@/shell/trials/ShaderPOCScreen';
