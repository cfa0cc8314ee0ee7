export interface AcademyContentParams {
  /** The category with which the list opens. */
  filterKey?: string;
}

declare module '@/navigation/routeParams' {
  interface DeclaredParams {
    Discover: undefined;
    VeltoraAcademy: undefined;
    VeltoraAcademyContent: AcademyContentParams;
    /** The article's key. */
    VeltoraAcademyDetail: { id?: string };
  }
}
