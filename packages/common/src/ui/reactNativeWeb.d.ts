import 'react-native';

// What react-native-web's elements take and report besides.
declare module 'react-native' {
  interface PressableStateCallbackType {
    readonly hovered?: boolean;
  }
  interface TextProps {
    onKeyDown?: ViewProps['onKeyDown'];
  }
  interface ViewProps {
    /** Takes the content out of keyboard focus and out of the screen reader's view. */
    inert?: boolean;
    onClick?: (event: { detail: number }) => void;
    onKeyDown?: (event: { key: string; preventDefault: () => void }) => void;
  }
}
