import { memo, useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/store/connect';
import { BOTTOM_PADDING } from '@/core/utils/sizes';
import { FailedFace } from '@/ui/list/faces';
import { PagedList } from '@/ui/list/PagedList';
import type { Paging } from '@/ui/list/usePaging';
import type { PetLog } from '../state/PetLog';
import { PetActionCell } from './PetActionCell';
import { type LogKind, logFields } from './usePetRecords';

interface LogPageProps {
  kind: LogKind;
  paging: Paging;
  /** The first log waits for the pet's own record. */
  petPaging: Paging;
}

export const LogPage = memo(function LogPage({ kind, paging, petPaging }: LogPageProps) {
  const logs = useAppSelector((state) => state.pet.get(logFields[kind]));
  const renderRow = useCallback((item: PetLog) => <PetActionCell item={item} actionType={kind} />, [kind]);
  const waitsInVain = petPaging.failed && !paging.busy;
  return (
    <PagedList
      testID={`pet-log-${kind}`}
      rows={logs}
      renderRow={renderRow}
      paging={paging}
      loadingFace={waitsInVain ? <FailedFace onRetry={petPaging.retry} /> : undefined}
      contentContainerStyle={styles.list}
    />
  );
});

const styles = StyleSheet.create({ list: { paddingBottom: BOTTOM_PADDING } });
