import { useEffect, useState } from 'react';
import { recordsOf } from '@/core/isRecord';
import { useAppSelector } from '@/core/state/store';
import { appStorage } from '@/core/storage';

interface Entry {
  name: string;
}

const MOST = 20;

/** What was looked for last, newest first; each community has its own list. */
export const useSearchHistory = () => {
  const key = useAppSelector(({ community }) => community.category.searchHistoryKey);
  const [entries, setEntries] = useState<Entry[]>();

  useEffect(() => {
    appStorage.load({ key }).then(
      (stored) => setEntries(recordsOf<Entry>(stored)),
      () => setEntries([]),
    );
  }, [key]);

  const store = (data: Entry[]) => {
    setEntries(data);
    appStorage.save({ key, data }).catch(() => {});
  };
  return {
    /** Nothing until the list has been read. */
    entries,
    add: (name: string) => {
      if (!name.trim() || !entries || entries.some((one) => one.name === name)) return;
      store([{ name }, ...entries].slice(0, MOST));
    },
    clear: () => store([]),
  };
};
