export * from '@/store/signIn';
