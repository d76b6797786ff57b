import { useEffect, useState } from 'react';

import { getPushPermission } from '@/platform/push';
import { multiGet } from '@/platform/storage';

async function readLaunchReport() {
  const [[link, data], permission] = await Promise.all([
    multiGet(['appLaunchUrl', 'appLaunchUrlData']),
    getPushPermission(),
  ]);
  return { link, data, permission };
}

export type LaunchReport = Awaited<ReturnType<typeof readLaunchReport>>;

/** Read again each time that taps open the menu; a long press shows the last report. */
export function useLaunchReport(tapOpenings: number): LaunchReport | undefined {
  const [report, setReport] = useState<LaunchReport>();
  useEffect(() => {
    if (tapOpenings) void readLaunchReport().then(setReport);
  }, [tapOpenings]);
  return report;
}
