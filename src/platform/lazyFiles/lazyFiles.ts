// A phone has the whole application in one file.
export {};
