/*
 * Reads the service from context and throws without a provider, so that callers needn't check for
 * null.
 */
import { useContext } from 'react';
import { CTikoServiceContext } from './CTikoServiceContext';

/** Lets a screen speak through Tiko. */
export function useCTikoService() {
  const service = useContext(CTikoServiceContext);
  if (!service) throw new Error('useCTikoService must be used within CTikoServiceProvider');
  return service;
}
