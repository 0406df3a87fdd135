#include "platform/device/SocialNetwork.h"

#include <nlohmann/json.hpp>

namespace Platform {

namespace {

StandIn Start("social-start"), SignIn("social-sign-in"), Token("social-token"), Profile("social-profile");

}

SocialNetwork::SocialNetwork() : account_(std::make_shared<SignInNetwork>("facebook", SignIn)) {}

Task<> SocialNetwork::Initialize(std::string nonce) {
  Nonce = std::move(nonce);
  if (co_await Start.Answer() == Outcome::Ok) account_->Resume();
  // Set after Fail and Refuse too: it says that the start is over, not that someone is signed in.
  isInitialized_ = true;
}

Task<SignInNetwork::Result> SocialNetwork::LogIn(std::vector<std::string> permissions) {
  Permissions = std::move(permissions);
  return account_->SignIn();
}

std::string SocialNetwork::AccessToken() const {
  // Looks at the plan without waiting for an answer, so Late and Silent don't hold the token back.
  bool withheld = Token.Planned == Outcome::Fail || Token.Planned == Outcome::Refuse;
  return withheld ? "" : account_->Code();
}

Task<> SocialNetwork::RefreshAccessToken() { co_await Token.Answer(); }

Task<std::optional<std::string>> SocialNetwork::Get(std::string query) {
  auto outcome = co_await Profile.Answer();
  if (outcome == Outcome::Fail || !query.starts_with("/me?")) co_return std::nullopt;
  co_return nlohmann::json{{"id", outcome == Outcome::Ok ? UserId() : ""}, {"name", UserId()}}.dump();
}

}
