// A phone that receives nothing, until a test says otherwise with `jest.spyOn(push, …)`.
export { push } from '../../../src/platform/push/push.web';
