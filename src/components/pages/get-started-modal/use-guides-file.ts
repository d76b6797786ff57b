import { useState } from 'react';

import { getGetStartedCarouselURL, readPublishedFile } from '@/api/configuration-files';
import { useRead } from '@/hooks/use-read';

import type { GuidesFile } from './guides';

let reading: Promise<GuidesFile> | undefined;

/** Home shows the guides in two places, which ask at the same time. */
function readGuides() {
  reading ??= readPublishedFile<GuidesFile>(getGetStartedCarouselURL()).finally(() => {
    reading = undefined;
  });
  return reading;
}

/** Nothing while it loads, an empty file when it doesn't arrive. */
export function useGuidesFile(): GuidesFile | undefined {
  const [file, setFile] = useState<GuidesFile>();
  useRead('guides', readGuides, (read) => setFile(read ?? {}));
  return file;
}
