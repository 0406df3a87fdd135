#include "server/account/SignIn.h"

#include "server/Deeds.h"
#include "server/account/Players.h"
#include "server/api/Registry.h"
#include "server/coins/Wallet.h"
#include "server/flame/Flame.h"
#include "server/levels/Experience.h"
#include "server/puzzles/Statistics.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Server {

namespace {

using Wire::MirelApiEndpoint;

// Each network sends its own field.
struct Proof {
  std::string AuthCode, FacebookAccessToken, IdentityToken, GsiToken;
};
BOOST_DESCRIBE_STRUCT(Proof, (), (AuthCode, FacebookAccessToken, IdentityToken, GsiToken))

struct Provider {
  Server::Network Network;
  std::string_view Name;  // in its codes
  std::string Proof::* Code;
};
constexpr Provider Games{Network::GooglePlayGames, "google", &Proof::AuthCode};
constexpr Provider Social{Network::Facebook, "facebook", &Proof::FacebookAccessToken};
constexpr Provider Device{Network::Apple, "apple", &Proof::IdentityToken};
constexpr Provider Web{Network::GoogleSignIn, "gsi", &Proof::GsiToken};

// Without a token.
Wire::PlayerOnConflictModel Summarize(const Call& call, const Player& player) {
  Players players(call.Database);
  auto account = players.Describe(player, Guid());
  Wire::PlayerOnConflictModel summary{players.Links(player)};
  summary.Id = player.Id;
  summary.LastAction = account.LastAction.Utc();
  summary.DateCreated = account.DateCreated;
  summary.PuzzlesSolved = Statistics(player).All().TotalGamesPlayed;
  summary.ChamaStreak = Flame(player).On(DayOf(DateTimeOffset(call.Now.ToLocal()))).DiasAcesa;
  summary.Coins = Wallet(player).Contents().ValorConsolidado;
  summary.Level = Experience(player).Level().Level;
  return summary;
}

// If the network already opens another account, the one with more experience is played on. The caller's takes the link
// over; the other one, which also wins a tie, is handed to the caller. Neither is erased.
Reply<Wire::PlayerSocialConnectModel> Link(const Provider& provider, const Call& call, const Player& player,
                                           const Proof& proof) {
  auto account = AccountBehind(proof.*provider.Code, provider.Name);
  if (!account) return Refuse("The network doesn't know this sign-in.");

  Players players(call.Database);
  Wire::PlayerSocialConnectModel answer;
  if (auto other = players.WithLink(provider.Network, *account); other && other->Id != player.Id) {
    auto& conflict = answer.Conflict.emplace(Summarize(call, *other));
    conflict.ShouldRecover = Experience(*other).Level().TotalXp >= Experience(player).Level().TotalXp;
    if (conflict.ShouldRecover) {
      conflict.Token = players.GiveToken(*other);
      return answer;
    }
  }
  players.Link(player, provider.Network, *account);
  Announce(call, player, Deeds::ProgressSaved{});
  return answer;
}

void ConnectSocialAchievement(const Call& call, const Player& player) {
  if (!Players(call.Database).Links(player).FacebookId.empty()) Announce(call, player, Deeds::ProgressSaved{});
}

Wire::PlayerRefreshModel Unlink(const Provider& provider, const Call& call, const Player& player) {
  Players players(call.Database);
  players.Unlink(player, provider.Network);
  return {players.Links(player), player.Id};
}

}

void RegisterSignIn(Registry& registry) {
  registry.Add(MirelApiEndpoint.LinkGooglePlayGames, Link, Games);
  registry.Add(MirelApiEndpoint.LinkFacebook, Link, Social);
  registry.Add(MirelApiEndpoint.LinkApple, Link, Device);
  registry.Add(MirelApiEndpoint.LinkGoogleSignIn, Link, Web);
  registry.Add(MirelApiEndpoint.UnlinkFacebook, Unlink, Social);
  registry.Add(MirelApiEndpoint.UnlinkGoogleSignIn, Unlink, Web);
  registry.Add(MirelApiEndpoint.ConnectSocialAchievement, ConnectSocialAchievement);
}

std::optional<std::string> AccountBehind(std::string_view code, std::string_view network) {
  auto start = fmt::format("stub:{}:", network);
  if (!code.starts_with(start) || code.size() == start.size()) return {};
  return std::string(code.substr(start.size()));
}

}
