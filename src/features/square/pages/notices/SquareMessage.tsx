import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { SquareMessageItem } from '@/features/message/shared/SquareMessageItem';
import { countFeedNotices } from '@/features/square/state/countFeedNotices';
import { useMount } from '@/ui/hooks/useMount';
import { FailedFace, LoadingFace } from '@/ui/list/faces';
import { PullToRefresh } from '@/ui/list/PullToRefresh';
import { Page } from '@/ui/page/Page';

declare global {
  interface RouteParams {
    SquareMessage: undefined;
  }
}

const kinds = ['atCount', 'replyCount', 'likeCount', 'followCount'] as const;

/** One row for each kind of feed notices, with how many are unread. */
export default function SquareMessage() {
  const dispatch = useAppDispatch();
  const counters = useAppSelector((state) => state.squareMessage);
  const [status, setStatus] = useState<'loading' | 'refreshing' | 'counted' | 'failed'>('loading');

  const count = (meanwhile: 'loading' | 'refreshing') => {
    let isCounted = false;
    setStatus(meanwhile);
    dispatch(
      countFeedNotices({
        onCounted: () => {
          isCounted = true;
        },
        done: () => setStatus(isCounted ? 'counted' : 'failed'),
      }),
    );
  };
  useMount(() => count('loading'));

  const isEmpty = kinds.every((kind) => !counters[kind]);
  return (
    <Page title="广场消息">
      <ScrollView
        contentContainerStyle={styles.content}
        refreshControl={
          <PullToRefresh refreshing={status === 'refreshing'} onRefresh={() => count('refreshing')} />
        }
      >
        {kinds.map((kind) => (
          <SquareMessageItem key={kind} itemData={counters[kind]} />
        ))}
        {isEmpty && status === 'loading' ? <LoadingFace /> : null}
        {isEmpty && status === 'failed' ? <FailedFace onRetry={() => count('loading')} /> : null}
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
