/**
 * Merges two registration screens, both opened without params, into the route types.
 */
declare module '@/navigation/routeParams' {
  interface DeclaredParams {
    Register: undefined;
    RegisterBusiness: undefined;
  }
}
