import { DashboardContainer } from './DashboardContainer';

/** The first page: it comes with the first script. */
export const HomeTab = DashboardContainer;
