import { readBuildConfig, readEnvFile, withAddress } from '../scripts/buildConfig';

/** Stands for whichever back end the running test has started; see `connectBackend`. */
export const TEST_ADDRESS = 'https://backend.test';

export default readBuildConfig(withAddress(readEnvFile('.env.example'), TEST_ADDRESS));
