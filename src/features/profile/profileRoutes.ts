declare module '@/navigation/routeParams' {
  interface DeclaredParams {
    Profile: undefined;
  }
}
