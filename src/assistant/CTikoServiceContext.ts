import { createContext } from 'react';
import type { CTikoDataService } from './CTikoDataService';
import type { CTikoMessageInput } from './CTikoMessage';

export type CTikoServiceValue = {
  service: CTikoDataService;
  /** Never throws: a message that comes too early is lost. */
  sendMessage: (message: CTikoMessageInput) => void;
  clearMessage: () => void;
};

export const CTikoServiceContext = createContext<CTikoServiceValue | null>(null);
