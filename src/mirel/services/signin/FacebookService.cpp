/*
 * Signs the player in to Facebook and turns the network's answers into a `FacebookLoginResponse`.
 * `Initialize` has to come first: it creates `network_` and builds the permission list and the
 * query that later sign-ins use. It and `Login` then meet in `RetrieveCurrentUser` or `FetchUser`,
 * which fill in the `FacebookUser`. Expected failures come back as a result value, while calls in
 * the wrong order throw.
 */
#include "mirel/services/signin/FacebookService.h"

#include "pelto/json/NodraConverter.h"
#include "platform/device/SocialNetwork.h"
#include "platform/log/Log.h"
#include "platform/text/Text.h"

namespace Mirel::Account {

struct FacebookAuditEvent {
  std::string Query, Json;
  bool Success = false;
  std::vector<std::string> Obfuscate;
};
BOOST_DESCRIBE_STRUCT(FacebookAuditEvent, (), (Query, Json, Success, Obfuscate))

namespace {

using Result = FacebookLoginResult;

constexpr UriCode AuditEndpoint{"facebook/audit", int(FacebookSupportCode::Audit)};

// Ties a flag in `FacebookPermissions` to the permission requested at sign-in (`Name`) and to the
// field that is then added to the query (`Field`).
struct Permission {
  bool FacebookPermissions::* Asked;
  const char *Name, *Field;
};
constexpr Permission AllPermissions[] = {
    {&FacebookPermissions::GamingUserPicture, "gaming_user_picture", "picture"},
    {&FacebookPermissions::Email, "email", "email"},
    {&FacebookPermissions::UserFriends, "user_friends", "friends"},
};

// A missing field becomes an empty string. This serves both the player and the friends, as their
// JSON has the same shape.
FacebookProfile ProfileOf(const Json& person) {
  return {.Id = person.value("id", ""),
          .Name = person.value("name", ""),
          .PictureUrl = person.value(Json::json_pointer("/picture/data/url"), "")};
}

// Throws if the answer can't be parsed. Without a friends list in the answer, `Friends` stays
// empty.
FacebookUser UserOf(const std::string& answer) {
  auto person = NodraConverter::Parse(answer).value();
  FacebookUser user{ProfileOf(person)};
  user.Email = person.value("email", "");
  for (const auto& other : person.value(Json::json_pointer("/friends/data"), Json::array()))
    user.Friends.push_back(ProfileOf(other));
  user.LoginType = FacebookUserLoginType::Classic;
  return user;
}

}

Task<FacebookLoginResponse> FacebookService::Initialize(std::string nonce, FacebookPermissions asked) {
  if (network_) throw std::logic_error("FacebookManager já foi inicializado!");
  if (IsBlank(nonce)) throw std::invalid_argument("Nonce (unique name) nao pode ser nulo ou vazio.");
  // Set before the first wait, so a second call throws even while this one is still running. A
  // blank nonce has thrown by now and leaves the service uninitialized.
  network_ = std::make_shared<SocialNetwork>();

  // The name and id are always requested. If only `Email` is asked for, the permissions become
  // `gaming_profile` and `email`, and the query `/me?fields=name,id,email`.
  permissions_ = {"gaming_profile"};
  query_ = "/me?fields=name,id";
  for (auto& permission : AllPermissions) {
    if (!(asked.*permission.Asked)) continue;
    permissions_.push_back(permission.Name);
    query_ += fmt::format(",{}", permission.Field);
  }

  co_await network_->Initialize(std::move(nonce));
  Log::Info("FacebookConnected: [{}]", FacebookConnected() ? "True" : "False");
  if (!FacebookConnected()) co_return FacebookLoginResponse();
  co_return co_await RetrieveCurrentUser();
}

bool FacebookService::FacebookConnected() const { return network_ && network_->IsLoggedIn(); }

Task<FacebookLoginResponse> FacebookService::Login() {
  if (!network_) throw std::logic_error("FacebookManager precisa ser incializado primeiro!");
  if (FacebookConnected()) co_return co_await RetrieveCurrentUser();

  auto result = co_await network_->LogIn(permissions_);
  if (result == SignInNetwork::Result::Failed) co_return FacebookLoginResponse{Result::Error};
  if (result == SignInNetwork::Result::Cancelled) co_return FacebookLoginResponse{Result::Cancelled};
  // A sign-in counts only if it also yielded an access token, as the user's data is fetched next.
  if (auto token = network_->AccessToken(); !token.empty()) co_return co_await FetchUser(token);

  Log::Error("Invalid Facebook tokens");
  co_return FacebookLoginResponse{Result::InvalidToken};
}

void FacebookService::Logout() {
  if (network_) network_->LogOut();
}

void FacebookService::LogPurchaseEvent(std::string_view eventName, double value, std::string_view currency) {
  // The event is dropped, not kept for later, if the network isn't ready.
  if (!network_ || !network_->IsInitialized()) return Log::Info("FacebookManager precisa ser incializado primeiro!");
  network_->Purchases.push_back({std::string(eventName), std::string(currency), value});
}

// Needs `network_`, which both callers have checked. The token is refreshed only if it is missing.
// If there is still none, the user is a limited login: only the id is known, `AccessToken` stays
// empty, and the result is still `Success`.
Task<FacebookLoginResponse> FacebookService::RetrieveCurrentUser() {
  if (network_->AccessToken().empty()) co_await network_->RefreshAccessToken();
  if (auto token = network_->AccessToken(); !token.empty()) co_return co_await FetchUser(token);

  FacebookUser user{{.Id = network_->UserId()}};
  user.LoginType = FacebookUserLoginType::LimitedLogin;
  co_return FacebookLoginResponse{Result::Success, user};
}

Task<FacebookLoginResponse> FacebookService::FetchUser(std::string accessToken) {
  auto answer = co_await network_->Get(query_);
  // Detached, so the player doesn't wait for the report. It is sent for failed queries too, hence
  // before the check of `answer`.
  if (AuditEnabled) Audit(query_, answer).Detach();
  if (!answer) co_return FacebookLoginResponse{Result::Error};

  auto user = UserOf(*answer);
  // Without an id the user can't be identified, so the answer is discarded and reported as
  // cancelled.
  if (IsBlank(user.Id)) {
    Log::Error("id nulo/whitespace");
    co_return FacebookLoginResponse{Result::Cancelled};
  }
  user.AccessToken = accessToken;
  co_return FacebookLoginResponse{Result::Success, user};
}

// Takes its arguments by value because it runs on after `FetchUser` has returned. A failed query
// is sent with empty `Json` and `Success` false.
Task<> FacebookService::Audit(std::string query, std::optional<std::string> answer) {
  FacebookAuditEvent event{.Query = query, .Json = answer.value_or(""), .Success = answer.has_value()};
  auto sent = co_await Api().Post(AuditEndpoint, {{"input", event}}, WithToken::No);
  if (sent.Fail()) Log::Info("[Facebook Audit] Failed to send data.");
}

}
