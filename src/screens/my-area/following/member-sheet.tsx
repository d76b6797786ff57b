/*
 * Offers a searchable sheet of members, where pressing a row passes that member to
 * `toggleSubscribedMember`. What is typed goes into `query` at once, and a timer copies it to
 * `keyword`, which decides whether the paged list reads all members or a search result.
 */
import { useEffect, useState } from 'react';

import { toggleSubscribedMember } from '@/actions/own-lists/toggle-subscribed-member';
import { getAllMembers } from '@/api/browsing';
import { searchMembers } from '@/api/search';
import { usePagedItems } from '@/components/lists/paged-list/use-paged-items';
import { Toast } from '@/components/messages/toast/toast';
import { inOnePage } from '@/hooks/in-one-page';
import { translate } from '@/strings/translate';

import { ChoiceSheet, type SheetProps } from './choice-sheet';
import { MemberRow } from './member-row';

const TYPING_PAUSE = 500;
/**
 * A search is read as one page, so this is also the most rows it can show.
 */
const MOST_FOUND = 100;

/** All members of the service, to find and to follow. */
export function MemberSheet(props: SheetProps) {
  const [query, setQuery] = useState('');
  const [keyword, setKeyword] = useState('');
  useEffect(() => {
    // Typed text waits until 500 ms have passed without a change, while an emptied field takes a
    // delay of 0. Typing "an" and then "ann" 200 ms later clears the first timer, so only "ann" is
    // searched for. Text of spaces alone trims to an empty keyword and keeps all members listed.
    const timer = setTimeout(() => setKeyword(query.trim()), query ? TYPING_PAUSE : 0);
    return () => clearTimeout(timer);
  }, [query]);

  const paging = usePagedItems({
    source: keyword ? inOnePage(() => searchMembers(keyword, MOST_FOUND)) : getAllMembers,
    pageSize: 30,
    filter: keyword,
  });
  // Pulling to refresh clears the query, which shows all members again.
  const refresh = () => (query ? setQuery('') : paging.refresh?.());

  return (
    <ChoiceSheet
      {...props}
      title={translate('headers').followMembers}
      query={query}
      setQuery={setQuery}
      placeholder={translate('placeholders').findMember}
      paging={{ ...paging, refresh }}
      getKey={({ id }) => `member-${id}`}
      renderRow={(member) => (
        <MemberRow member={member} onPress={() => void toggleSubscribedMember(member, true)} />
      )}
    >
      <Toast isDuplicate androidBottomIndent={30} />
    </ChoiceSheet>
  );
}
