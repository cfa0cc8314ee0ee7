export const VectorFile = () => null;
