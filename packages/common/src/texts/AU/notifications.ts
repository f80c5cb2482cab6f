/**
 * Texts for the notification preferences: the channels, the question about unsaved changes and the
 * request to turn push notifications on. Both regions use this one table, so a change here shows
 * in both. The keys become part of `TextKey`, so renaming one means changing the calls that use it
 * too.
 */
export const notifications = {
  notificationsTitle: 'NOTIFICATIONS',
  promotionalContent: 'OFFERS AND NEWS',
  promotionsDescription:
    'We’ll update you when we have an awesome deal, an exciting new product or other big ZOR news. Don’t worry we won’t spam you, that’s not how we roll!',
  email: 'Email',
  pushNotifications: 'Push Notifications',
  pushNotificationsDescription:
    'To receive push notifications in this device, make sure permissions for notifications are granted by checking your settings.',
  saveLabel: 'SAVE',
  smsNotifications: 'SMS notifications',
  saveChangesTitle: 'Do you want to save your changes?',
  saveChangesDescriptions: 'You have unsaved updates to your preferences. ',
  saveUpdatesButton: 'Save updates',
  ignoreButton: 'Ignore ',
  pushNotificationsTurnedOffMessage:
    'Push notifications are turned off for this device. Turn your notifications on - it makes ordering and using the ZOR app way easier! ',
  turnNotificationsOn: 'Turn your notifications ON',
  changesUpdated: 'Your changes are updated',
  goToSettings: 'Go to Settings',
  allowButton: 'Enable',
  denyButton: 'Not Now',
};
