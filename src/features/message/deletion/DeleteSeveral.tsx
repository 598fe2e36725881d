import { memo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { toast } from '@/core/host/toast';
import { useAppDispatch } from '@/core/store/connect';
import type { AppThunk } from '@/core/store/types';
import { scaleSizeW } from '@/core/utils/screen';
import { CheckBox } from '@/ui/controls/CheckBox';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { useEvent } from '@/ui/hooks/useEvent';
import { useRemark } from '@/ui/hooks/useShownName';
import { LoadMoreFooter } from '@/ui/list/LoadMoreFooter';
import { PagedList } from '@/ui/list/PagedList';
import type { Paging } from '@/ui/list/usePaging';
import { useSelection } from '@/ui/list/useSelection';
import { Page } from '@/ui/page/Page';
import { textStyles } from '@/ui/theme/theme';
import { Avatar } from '../parts/Avatar';
import { ConfirmDialog } from '../parts/ConfirmDialog';
import { rowStyles } from '../shared/MessageRow';

interface Person {
  id: string;
}

/** What is deleted: friends, or conversations. */
export interface DeletionKind<Row extends Person> {
  title: string;
  question: string;
  nothingTicked: string;
  idOf: (row: Row) => string;
  describe: (row: Row, remark: string) => { name: string; image: string; text?: string };
  remove: (rows: Row[], done: (ok: boolean) => void) => AppThunk;
}

interface DeleteSeveralProps<Row extends Person> {
  kind: DeletionKind<Row>;
  rows: readonly Row[];
  paging: Paging;
  hasFooter: boolean;
}

/** On a tablet the pictures need more. */
const ROW_HEIGHT = Math.max(65, scaleSizeW(110));

/** A list in which rows are ticked and then deleted together. The page closes when they are gone. */
export function DeleteSeveral<Row extends Person>({
  kind,
  rows,
  paging,
  hasFooter,
}: DeleteSeveralProps<Row>) {
  const dispatch = useAppDispatch();
  const closeSelf = useCloseSelf();
  const selection = useSelection();
  // A refresh shortens the list; what was ticked further down stays ticked.
  const [tickedRows] = useState(() => new Map<string, Row>());
  const [isAsking, setAsking] = useState(false);
  const [isRemoving, setRemoving] = useState(false);

  const toggle = useEvent((row: Row) => {
    tickedRows.set(kind.idOf(row), row);
    selection.toggle(kind.idOf(row));
  });
  const ask = () => (selection.ids.size > 0 ? setAsking(true) : toast(kind.nothingTicked));
  const remove = () => {
    if (isRemoving) return;
    setRemoving(true);
    const ticked = [...selection.ids].flatMap((id) => tickedRows.get(id) ?? []);
    dispatch(
      kind.remove(ticked, (ok) => {
        setRemoving(false);
        if (!ok) return;
        toast('删除成功');
        setAsking(false);
        closeSelf();
      }),
    );
  };

  return (
    <Page title={kind.title} leftText="取消" rightText="删除" onPressRight={ask}>
      <PagedList
        testID="deletable-rows"
        rows={rows}
        idOf={kind.idOf}
        renderRow={(row) => (
          <TickRow
            row={row}
            describe={kind.describe}
            checked={selection.ids.has(kind.idOf(row))}
            onToggle={toggle}
          />
        )}
        rowHeight={ROW_HEIGHT}
        showsVerticalScrollIndicator={false}
        paging={paging}
        footer={hasFooter ? <LoadMoreFooter isNoMore={paging.ended} /> : null}
      />
      <ConfirmDialog
        visible={isAsking}
        animationType="fade"
        question={kind.question}
        confirmText="删除"
        isBusy={isRemoving}
        rightButtonAndClose={false}
        onClose={() => setAsking(false)}
        onConfirm={remove}
      />
    </Page>
  );
}

interface TickRowProps<Row extends Person> extends Pick<DeletionKind<Row>, 'describe'> {
  row: Row;
  checked: boolean;
  onToggle: (row: Row) => void;
}

function PlainTickRow<Row extends Person>({ row, describe, checked, onToggle }: TickRowProps<Row>) {
  const { name, image, text } = describe(row, useRemark(row.id));
  return (
    <CheckBox
      checked={checked}
      onClick={() => onToggle(row)}
      container={styles.row}
      rightTextView={
        <View style={styles.person}>
          <Avatar address={image} size={scaleSizeW(90)} showLoading />
          <View style={rowStyles.middle}>
            <Text numberOfLines={1} style={textStyles.name}>
              {name}
            </Text>
            {text ? (
              <Text numberOfLines={1} style={textStyles.note}>
                {text}
              </Text>
            ) : null}
          </View>
          <View style={[rowStyles.divider, styles.divider]} />
        </View>
      }
    />
  );
}

const TickRow = memo(PlainTickRow) as typeof PlainTickRow;

const styles = StyleSheet.create({
  row: { height: ROW_HEIGHT, paddingLeft: 10 },
  person: { flex: 1, height: ROW_HEIGHT, marginLeft: 10, flexDirection: 'row', alignItems: 'center' },
  divider: { left: 0, width: '100%' },
});
