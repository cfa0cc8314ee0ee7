/** The identifier of a component's inner part: the caller's with the part's name, and none where the caller gave none. */
export const partIds = ({ testID }: { testID?: string }, part: string) => ({
  testID: testID ? `${testID}_${part}` : undefined,
});
