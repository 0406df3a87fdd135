#pragma once

namespace Mirel::Account {

// Whom the player signs in with.
enum class SocialLoginType { Unknown, PlayGames, Facebook, ICloudKeychain, AppleSignIn, All, GoogleSignIn };

// How an attempt to sign in ended.
enum class SocialLoginStatus {
  Unknown,
  Success,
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
