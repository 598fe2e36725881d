import { useAppSelector } from '@/store/connect';

/** How Huawei's login is offered. Only phones from its own store have it; the server says how large. */
export const useHuaweiMode = (): 'large' | 'small' | null =>
  useAppSelector(({ props, checkRegisterReducer }) =>
    props.get('channel') === 'huawei' ? checkRegisterReducer.data?.huawei_mode || 'large' : null,
  );
