import { useEffect, useState } from 'react';

import { getGetStartedCarouselURL, readPublishedFile } from '@/api/configuration-files';

import type { GuidesFile } from './guides';

/** Nothing while it loads, an empty file when it doesn't arrive. */
export function useGuidesFile(): GuidesFile | undefined {
  const [file, setFile] = useState<GuidesFile>();
  useEffect(() => {
    readPublishedFile<GuidesFile>(getGetStartedCarouselURL()).then(setFile, () => setFile({}));
  }, []);
  return file;
}
