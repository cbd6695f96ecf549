import { environment } from '@/core/environment';
import { dlParse } from '@/navigation/deepLinks';
import { openUrl } from '@/platform/systemLinks';

/** Opens an address outside the app or, where nothing can, a page of the web site in its place. */
export const handleOpenUrl = async ({ url, path = '' }: { url?: string; path?: string }) => {
  if (typeof url !== 'string' || !url.trim()) return;
  try {
    // Asked first, the system knows only of apps that this one's manifest lists.
    await openUrl(url);
  } catch {
    dlParse(environment.webUrl + path);
  }
};
