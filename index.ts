import './src/platform/lazyFiles/lazyFiles';
import './src/app/entry';
