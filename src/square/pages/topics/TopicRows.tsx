/*
 * Shows topics as a paged list of pressable rows. The list props pass through untouched, while the
 * row renderer and the fixed row height are supplied here and cannot be set by the caller.
 */
import { useCallback } from 'react';
import { PagedList, type PagedListProps } from '@/components/list/PagedList';
import type { Subject } from '@/square/state/records';
import { SUBJECT_ROW_HEIGHT, SubjectCell } from './SubjectCell';

interface TopicRowsProps
  extends Pick<PagedListProps<Subject>, 'rows' | 'paging' | 'empty' | 'loadingFace' | 'footer'> {
  onPick: (topic: Subject) => void;
}

export function TopicRows({ onPick, ...list }: TopicRowsProps) {
  // The renderer stays the same function until `onPick` changes, so a caller that passes a new
  // function on each render gives the list a new renderer each time.
  const renderRow = useCallback(
    (topic: Subject) => <SubjectCell data={topic} onPressCell={onPick} />,
    [onPick],
  );
  return <PagedList {...list} renderRow={renderRow} rowHeight={SUBJECT_ROW_HEIGHT} />;
}
