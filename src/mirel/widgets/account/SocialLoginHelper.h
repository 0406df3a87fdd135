#pragma once
#include "mirel/services/signin/LoginAccount.h"
#include "mirel/services/values/EventValues.h"
#include "pelto/app/IApplication.h"
#include "pelto/service/ServiceResponse.h"
#include "pelto/text/TextKey.h"

namespace Mirel {
class FeedbackController;
}

// Signing in and out while the player waits for it.
namespace Mirel::Account::SocialLoginHelper {

Task<ServiceResponse<SocialLoginResponse>> LoginToNetwork(Ref<IApplication>, SocialLoginType,
                                                          Analytics::SocialConnectOrigin);
Task<bool> OnSocialLogoutClicked(Ref<IApplication>, SocialLoginType);  // true if it is unlinked

TextKey GetLoginFeedbackText(SocialLoginStatus);
void ShowLoginFailure(FeedbackController&, SocialLoginStatus);  // says nothing to a player who has cancelled

// After a success: shows the account that the player has now. If that is another one and he agrees, the game starts
// again with it.
Task<> ConfirmLogin(Ref<IApplication>, SocialLoginResponse);

}
