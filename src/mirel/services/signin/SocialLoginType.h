#pragma once

namespace Mirel::Account {

// The networks by which a player can sign in.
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
