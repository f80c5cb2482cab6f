/*
 * Puts the mobile verification and the terms dialog side by side and hands both the same hold.
 * Each has its own optional boundary, so what happens to one needn't concern the other.
 */
import { ScreenBoundary } from '../../navigation/ScreenBoundary';
import { MobileVerificationContainer } from './mobile/MobileVerificationContainer';
import { TermsAndConditionsModalContainer } from './terms/TermsAndConditionsModalContainer';

interface MemberDialogProps {
  /** The questions wait. */
  isHeld: boolean;
}

/** What a member is asked on whatever screen. */
export function MemberDialogs(props: MemberDialogProps) {
  return (
    <>
      <ScreenBoundary isOptional>
        <MobileVerificationContainer {...props} />
      </ScreenBoundary>
      <ScreenBoundary isOptional>
        <TermsAndConditionsModalContainer {...props} />
      </ScreenBoundary>
    </>
  );
}
