export { FastTrackedFormLayout as default } from '@/fasttrack/FastTrackedFormLayout';
