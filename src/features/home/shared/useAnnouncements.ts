import { useCallback, useState } from 'react';
import { toast } from '@/core/host/toast';
import { useAppStore } from '@/core/store/connect';
import { getAnnouncements, loadNoticeEnd } from '../state/announcementActions';

/** `toggle` is for the screen's announcement button; `dialog` are the properties of `AnnouncementDialog`. */
export function useAnnouncements() {
  const store = useAppStore();
  const [adModalVisible, setVisible] = useState(false);

  const toggle = useCallback(() => {
    if (adModalVisible || store.getState().announcement.announcementList.size > 0) {
      setVisible(!adModalVisible);
      return;
    }
    toast('暂无新公告');
    store.dispatch(getAnnouncements());
  }, [adModalVisible, store]);

  const cancelFunc = useCallback(() => {
    setVisible(false);
    store.dispatch(loadNoticeEnd());
  }, [store]);

  return { toggle, dialog: { adModalVisible, cancelFunc } };
}
