export { TypeWriterScreen as default } from '@/assistant/typewriter/TypeWriterScreen';
