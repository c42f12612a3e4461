export { TypewriterScreen as default } from '@/assistant/typewriter/TypewriterScreen';
