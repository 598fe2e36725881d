export * from '@/actions/actionCreator';
