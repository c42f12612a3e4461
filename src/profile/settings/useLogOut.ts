import { useContext, useState } from 'react';
import { attempt } from '@/core/queryCache/attempt';
import { AuthContext } from '@/core/session/AuthContext';
import { beforeSignOut } from '@/core/session/beforeSignOut';
import { Utils } from '@/core/utils/Utils';
import { confirm } from '@/platform/confirm';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import { useSyncDatabase } from '@/services/provider/useSyncDatabase';
import { scheduledReminders } from '@/services/reminders/scheduledReminders';

/** How long waiting changes may take to be sent before they count as lost (ms). */
const PATIENCE = 3000;
/** The second half of a double tap would close a question that is there sooner (ms). */
const DOUBLE_TAP = 500;

/** The back end has almost everything of a student. What it doesn't have goes at a log-out: then she is asked. */
export function useLogOut() {
  const { logout } = useContext(AuthContext);
  const { applicationService } = useNovariPowerSync();
  const database = useSyncDatabase();
  const [isLeaving, setIsLeaving] = useState(false);

  const onlyHere = [
    { name: 'Your notes on essays', count: async () => (await applicationService.getEssayStats()).count_of_notes },
    { name: "Changes that couldn't be sent yet", count: async () => (await database?.getUploadQueueStats())?.count },
    { name: 'Your deadline reminders', count: async () => (await scheduledReminders.read()).length },
  ];

  async function agrees(): Promise<boolean> {
    await beforeSignOut.run(PATIENCE);
    // what can't be read keeps nobody here
    const counts = await Promise.all(onlyHere.map(({ count }) => count().catch(() => 0)));
    const losses = onlyHere.filter((_, i) => counts[i]);
    if (losses.length === 0) return true;
    await Utils.wait(DOUBLE_TAP);
    return confirm({
      title: 'Log out?',
      message: ['You will lose what is only on your phone:', ...losses.map(({ name }) => name)].join('\n• '),
      confirmText: 'Log Out',
      destructive: true,
    });
  }

  async function logOut() {
    setIsLeaving(true);
    try {
      if (await agrees()) await attempt(logout);
    } finally {
      setIsLeaving(false);
    }
  }
  return { isLeaving, logOut };
}
