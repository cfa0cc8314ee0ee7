import './src/platform/lazyFiles';
import './src/app/entry';
