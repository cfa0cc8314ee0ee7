/** The two views of a company's limits. */
export const TabType = { GROUP: 'group', INSTITUTION: 'institution' } as const;

export type TabType = (typeof TabType)[keyof typeof TabType];
