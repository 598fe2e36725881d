/*
 * Joins the paged list with the topic card, so a page passes only its rows, paging and faces; the
 * row height comes from the card itself, and the renderer changes only with onPick.
 */
import { useCallback } from 'react';
import type { Subject } from '@/features/square/state/records';
import { PagedList, type PagedListProps } from '@/ui/list/PagedList';
import { SUBJECT_ROW_HEIGHT, SubjectCell } from './SubjectCell';

interface TopicRowsProps
  extends Pick<PagedListProps<Subject>, 'rows' | 'paging' | 'empty' | 'loadingFace' | 'footer'> {
  onPick: (topic: Subject) => void;
}

export function TopicRows({ onPick, ...list }: TopicRowsProps) {
  const renderRow = useCallback(
    (topic: Subject) => <SubjectCell data={topic} onPressCell={onPick} />,
    [onPick],
  );
  return <PagedList {...list} renderRow={renderRow} rowHeight={SUBJECT_ROW_HEIGHT} />;
}
