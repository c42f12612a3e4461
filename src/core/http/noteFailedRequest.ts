import { crashReporting } from '@/platform/crashReporting';

type FailedRequest = {
  /** Tells the app's clients apart. */
  client: string;
  status: number;
  /** The path, as the caller gave it. */
  url: string;
  method: string;
  baseURL: string;
};

/** A crash report that follows shows what the back end refused just before. */
export function noteFailedRequest(request: FailedRequest): void {
  const { status, method, baseURL, url } = request;
  crashReporting.addBreadcrumb({
    category: 'http.error',
    level: 'warning',
    message: `${status}: ${method.toUpperCase()} ${baseURL}${url}`,
    data: request,
  });
  crashReporting.setContext('lastFailedRequest', request);
}
