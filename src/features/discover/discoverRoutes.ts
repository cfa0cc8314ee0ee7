export interface AcademyContentParams {
  /** The category with which the list opens. */
  filterKey?: string;
}

export interface ArticleParams {
  /** The article's key. */
  id?: string;
  /** Which of those with this key it is. A link does not say, and finds the first. */
  index?: number;
}

declare module '@/navigation/routeParams' {
  interface DeclaredParams {
    Discover: undefined;
    VeltoraAcademy: undefined;
    VeltoraAcademyContent: AcademyContentParams;
    VeltoraAcademyDetail: ArticleParams;
  }
}
