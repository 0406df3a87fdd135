#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/service/BaseService.h"

namespace Platform {
class SocialNetwork;
}

namespace Mirel::Account {

// The data that the game asks for besides the player's name and id.
struct FacebookPermissions {
  bool GamingUserPicture = false, Email = false, UserFriends = false;
};

enum class FacebookLoginResult { Unknown, Error, Cancelled, InvalidToken, Success };
enum class FacebookUserLoginType { Unknown, Classic, LimitedLogin };

struct FacebookProfile {
  std::string Id, Name, PictureUrl;
};

struct FacebookUser : FacebookProfile {
  std::string AccessToken, AuthToken;  // for the server; they must never be logged, and either may be empty
  std::string Email;
  std::vector<FacebookProfile> Friends;
  FacebookUserLoginType LoginType{};
};

struct FacebookLoginResponse {
  FacebookLoginResult Result{};
  std::optional<FacebookUser> User;  // set if the login succeeded
};

// The callers limit how long a sign-in may take.
class FacebookService : public BaseService {
public:
  using BaseService::BaseService;

  // May be called only once. `nonce` is the game's unique name. Returns the user who is still signed in, or `Unknown`.
  Task<FacebookLoginResponse> Initialize(std::string nonce, FacebookPermissions = {});
  bool FacebookConnected() const;

  Task<FacebookLoginResponse> Login();  // shows no form if the player is already signed in
  void Logout();
  // Ignored before `Initialize`.
  void LogPurchaseEvent(std::string_view eventName, double value, std::string_view currency);

  bool AuditEnabled = false;  // reports every query and its answer to the server

private:
  Task<FacebookLoginResponse> RetrieveCurrentUser();
  Task<FacebookLoginResponse> FetchUser(std::string accessToken);
  Task<> Audit(std::string query, std::optional<std::string> answer);

  std::shared_ptr<SocialNetwork> network_;  // null before `Initialize`
  std::vector<std::string> permissions_;
  std::string query_;
};

}
