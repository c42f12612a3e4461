/*
 * Ties the message service to the router and to the store. Paths go in through a ref, the chosen
 * message and route come out through store actions, and screens send through the context value,
 * which stays the same for as long as the provider is mounted.
 */
import { usePathname } from 'expo-router';
import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { debug } from '@/core/debug/debug';
import { CTikoDataService } from './CTikoDataService';
import { CTikoServiceContext, type CTikoServiceValue } from './CTikoServiceContext';
import { useCTikoStore } from './useCTikoStore';

/** Runs the one service behind Tiko, and lets every screen below speak through him. */
export function CTikoServiceProvider({ children }: { children: ReactNode }) {
  const path = usePathname();
  const latestPath = useRef(path);
  const [value] = useState(() => createValue(() => latestPath.current));
  const { service } = value;

  // layout effects run before the first message of a screen, which is sent in an ordinary one
  useLayoutEffect(() => {
    // Read without subscribing, so a new message doesn't render the provider again.
    const { setCurrentMessage, updateRoute, updateGoBack, clearMessage } = useCTikoStore.getState();
    service.startMessagePipeline(setCurrentMessage, updateRoute, updateGoBack, clearMessage);
    return () => service.stopMessagePipeline();
  }, [service]);

  // Must stay below the effect that starts the pipeline, and set the ref first: the service asks
  // for the path during the update and would otherwise get the previous one.
  useLayoutEffect(() => {
    latestPath.current = path;
    service.updateNavigation();
  }, [service, path]);

  return <CTikoServiceContext value={value}>{children}</CTikoServiceContext>;
}

function createValue(getPathname: () => string): CTikoServiceValue {
  const service = new CTikoDataService(getPathname);
  return {
    service,
    // Before the start and after the stop, getServiceContext throws; here that ends in the log
    // instead of in the screen.
    sendMessage: (message) => {
      try {
        service.getServiceContext().sendMessage(message);
      } catch (error) {
        debug.service('sendMessage error', error, 'error');
      }
    },
    clearMessage: () => {
      try {
        service.getServiceContext().clearMessage();
      } catch (error) {
        debug.service('clearMessage error', error, 'error');
      }
    },
  };
}
