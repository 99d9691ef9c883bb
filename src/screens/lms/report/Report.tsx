/*
 * Loads the pupil's report and shows its blocks below the class header. The report itself lives in
 * the host store; the local state tells only how far loading is: nothing at first, the header
 * alone during a reload, then the blocks or LostTab. Each load begins a run, and what an outdated
 * run finds is dropped.
 */
import { useEffect, useState } from 'react';
import { hostActions, hostStore, type LmsReport, useHost, whileBusy } from '@/core';
import { device, keyValue } from '@/platform';
import { ApiService, afterWork, requireNetwork, useRuns } from '@/services';
import { Parts, PullToRefresh } from '@/widgets';
import { LmsClassHeader } from '../LmsClassHeader';
import { LostTab } from '../LostTab';
import { HomeworkReport } from './HomeworkReport';
import { RankingReport } from './RankingReport';
import styles from './Report.module.css';
import { TimeReport } from './TimeReport';

/**
 * Null stands for a missing account, a missing class and a refusal alike. The class is read from
 * the store at the time of the call, not from a render.
 */
async function fetchReport(): Promise<LmsReport | null> {
  const account = keyValue.get('IdAccount');
  const { classInfo } = hostStore.getState().lmsApp;
  if (!account || !classInfo) return null;
  const answer = await ApiService.lmsAppApi.getReport(account, classInfo.IdCourseTheme, classInfo.IdCourseLMS);
  return answer?.code === 1 ? answer.data : null;
}

/** The pupil's week, homework and place in the class. Read anew when it is first shown, and when it is pulled down. */
export function Report() {
  const report = useHost((state) => state.lmsApp.reportInfo);
  const [state, setState] = useState<'first' | 'again' | 'shown'>('first');
  const runs = useRuns();

  const load = async () => {
    const isOld = runs.begin();
    const read = async (isLate: boolean) => {
      // Asked before the fetch and again after it, because a run can grow old while it waits.
      const found = isOld() ? null : await fetchReport();
      // A late read that finds nothing leaves the stored report alone; otherwise null is stored as
      // well, and LostTab follows.
      if (!isOld() && (found || !isLate)) hostActions.updateLmsAppReport(found);
    };
    await whileBusy(
      async () => {
        // Without a network the earlier report is cleared, so that LostTab comes up in its place.
        if (await requireNetwork(isOld, 'Warning', 'Warning_Offline')) await afterWork(read);
        else if (!isOld()) hostActions.updateLmsAppReport(null);
      },
      { passesBack: true },
    );
    if (!isOld()) setState('shown');
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for every opening of the class
  useEffect(() => void load(), []);

  if (state === 'first') return null;
  const refresh = () => {
    // Takes the old blocks or LostTab away while the new load runs.
    setState('again');
    void load();
  };
  if (!report && state === 'shown') return <LostTab onTryAgain={refresh} />;
  return (
    <PullToRefresh className={styles.page} onRefresh={refresh}>
      <LmsClassHeader />
      {report && state === 'shown' && (
        <div className={styles.blocks} data-tablet={device.isTablet || undefined}>
          <Parts>
            {report.usedTime && <TimeReport {...report.usedTime} />}
            {report.missionSchedule && <HomeworkReport {...report.missionSchedule} />}
            {report.rating && <RankingReport {...report.rating} />}
          </Parts>
        </div>
      )}
    </PullToRefresh>
  );
}
