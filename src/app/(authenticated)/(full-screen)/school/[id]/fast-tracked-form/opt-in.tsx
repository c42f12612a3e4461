export { FastTrackShareDataOptIn as default } from '@/fasttrack/intro/FastTrackShareDataOptIn';
