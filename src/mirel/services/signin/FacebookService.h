#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/service/BaseService.h"

namespace Platform {
class SocialNetwork;
}

namespace Mirel::Account {

// What the game asks to see besides the player's name and id.
struct FacebookPermissions {
  bool GamingUserPicture = false, Email = false, UserFriends = false;
};

enum class FacebookLoginResult { Unknown, Error, Cancelled, InvalidToken, Success };
enum class FacebookUserLoginType { Unknown, Classic, LimitedLogin };

struct FacebookProfile {
  std::string Id, Name, PictureUrl;
};

struct FacebookUser : FacebookProfile {
  std::string AccessToken, AuthToken;  // for the server: never to be logged. Either may be empty
  std::string Email;
  std::vector<FacebookProfile> Friends;
  FacebookUserLoginType LoginType{};
};

struct FacebookLoginResponse {
  FacebookLoginResult Result{};
  std::optional<FacebookUser> User;  // after a success
};

// Signs in with the social network, and reads the player's profile there. It sets no time limits.
class FacebookService : public BaseService {
public:
  using BaseService::BaseService;

  // Once, with the game's unique name. Answers the user who is still signed in, or `Unknown`.
  Task<FacebookLoginResponse> Initialize(std::string nonce, FacebookPermissions = {});
  bool FacebookConnected() const;

  Task<FacebookLoginResponse> Login();  // asks nothing of a player who is signed in
  void Logout();
  void LogPurchaseEvent(std::string_view eventName, double value, std::string_view currency);  // lost before the start

  bool AuditEnabled = false;  // every query and its answer are reported to the server

private:
  Task<FacebookLoginResponse> RetrieveCurrentUser();
  Task<FacebookLoginResponse> FetchUser(std::string accessToken);
  Task<> Audit(std::string query, std::optional<std::string> answer);

  std::shared_ptr<SocialNetwork> network_;  // none before `Initialize`
  std::vector<std::string> permissions_;
  std::string query_;
};

}
