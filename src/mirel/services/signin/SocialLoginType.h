/*
 * Lists the sign-in networks and the outcomes that their handlers share.
 */
#pragma once

namespace Mirel::Account {

enum class SocialLoginType { Unknown, PlayGames, Facebook, ICloudKeychain, AppleSignIn, All, GoogleSignIn };

enum class SocialLoginStatus {
  Unknown,
  Success,
  /* The value 2 is left out, so `FailedSdk` is 4 and `SilentLoginNotConfigured` is 10. */
  CancelledUser = 3,
  FailedSdk,
  Unsupported,
  FailedApi,
  CancelledNotUser,
  InvalidToken,
  GoogleCloudFailed,
  SilentLoginNotConfigured,
};

}
