/*
 * Starts the tag management with the account, profile, data source and environment from the app
 * settings; the dispatchers, collectors and switches are fixed here.
 */
import { AppSettings } from '../config';
import { tagManagement } from './index';

export const configTealium = () =>
  tagManagement.initialise({
    account: AppSettings.analyticsAccount,
    profile: AppSettings.analyticsProfile,
    dataSource: AppSettings.analyticsDataSource,
    environment: AppSettings.analyticsEnv,
    isLifecycleAutotrackingEnabled: false,
    dispatchers: ['Collect', 'RemoteCommands'],
    collectors: ['AppData', 'DeviceData', 'Lifecycle', 'Connectivity'],
    visitorServiceEnabled: true,
  });
