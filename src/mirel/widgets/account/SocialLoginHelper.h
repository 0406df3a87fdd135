#pragma once
#include "mirel/services/signin/LoginAccount.h"
#include "mirel/services/values/EventValues.h"
#include "pelto/app/IApplication.h"
#include "pelto/service/ServiceResponse.h"
#include "pelto/text/TextKey.h"

namespace Mirel {
class FeedbackController;
}

namespace Mirel::Account::SocialLoginHelper {

Task<ServiceResponse<SocialLoginResponse>> LoginToNetwork(Ref<IApplication>, SocialLoginType,
                                                          Analytics::SocialConnectOrigin);
Task<bool> OnSocialLogoutClicked(Ref<IApplication>, SocialLoginType);  // returns true if the network was unlinked

TextKey GetLoginFeedbackText(SocialLoginStatus);
void ShowLoginFailure(FeedbackController&, SocialLoginStatus);  // shows nothing if the player has cancelled

// Shows the account that the player has now. If it is another one and the player agrees, the game restarts with it.
Task<> ConfirmLogin(Ref<IApplication>, SocialLoginResponse);

}
