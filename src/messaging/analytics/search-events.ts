import { changeUserProperties } from '@/platform/analytics';
import { store } from '@/store/store';

import { today } from './dates';
import { logAnalyticsEvent } from './log-analytics-event';
import {
  ANALYTICS_EVENTS as EVENT,
  ANALYTICS_EVENTS_PROPERTIES as PROPERTY,
  ANALYTICS_USER_PROPERTIES as USER,
} from './names';
import { transformBoolean, whenGiven } from './payloads';

/** The quick search, which lists only the first results, passes false and no number. */
export function logSearch(
  isAllResults: boolean | undefined,
  term: string,
  numberOfResults: number | null = null,
): void {
  changeUserProperties({
    setOnce: { [USER.FIRST_SEARCHED]: today() },
    set: { [USER.LAST_SEARCHED]: today() },
    add: { [USER.TOTAL_NUMBER_OF_SEARCHES]: 1 },
    postInsert: { [USER.TERMS_SEARCHED]: term },
  });
  logAnalyticsEvent(EVENT.SEARCH, {
    [PROPERTY.SEARCH_TERM]: term,
    [PROPERTY.NUMBER_OF_RESULTS_RETURNED]: numberOfResults,
    [PROPERTY.IS_ALL_RESULTS]: transformBoolean(isAllResults),
  });
}

/** `from` and `to` are the labels of the view or filter before and after; searches have no list name. */
export function logChangeFilter(listName: string, from?: string | null, to?: string | null): void {
  logAnalyticsEvent(
    EVENT.CHANGE_FILTER,
    whenGiven({ [PROPERTY.LIST_NAME]: listName, [PROPERTY.FROM]: from, [PROPERTY.TO]: to }),
  );
}

export function logBrowseByMediaType(categoryCode: string): void {
  const { categories } = store.getState().artMetadata;
  logAnalyticsEvent(EVENT.BROWSE_BY_MEDIA_TYPE, {
    [PROPERTY.MEDIA_CATEGORY]: categories.find(({ code }) => code === categoryCode)?.name,
  });
}
