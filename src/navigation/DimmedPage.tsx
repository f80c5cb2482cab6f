import { LoadingScreen } from '@zor/common/ui/loading/LoadingScreen';

/** Until a sheet is there: the page below stays in sight. */
export const DimmedPage = () => <LoadingScreen loading />;
