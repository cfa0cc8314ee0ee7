/** The two views of a company's limits. */
export const TabType = { GROUP: 'group', INSTITUTION: 'institution' } as const;
