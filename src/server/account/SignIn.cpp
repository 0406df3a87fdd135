#include "server/account/SignIn.h"

#include "platform/text/Names.h"
#include "server/Deeds.h"
#include "server/account/Players.h"
#include "server/api/Registry.h"
#include "server/coins/Wallet.h"
#include "server/flame/Flame.h"
#include "server/levels/Experience.h"
#include "server/puzzles/Plays.h"
#include "server/puzzles/Statistics.h"
#include "server/social/Profile.h"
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
  std::string_view Name;  // the network's name in its codes
  std::string Proof::* Code;
};
constexpr Provider Games{Network::GooglePlayGames, "google", &Proof::AuthCode};
constexpr Provider Social{Network::Facebook, "facebook", &Proof::FacebookAccessToken};
constexpr Provider Device{Network::Apple, "apple", &Proof::IdentityToken};
constexpr Provider Web{Network::GoogleSignIn, "gsi", &Proof::GsiToken};

// Describes the other account to the caller, who may go on with it by logging in with the token.
Wire::PlayerOnConflictModel OfferToRecover(const Call& call, const Player& caller, const Player& other,
                                           const Guid& token) {
  Players players(call.Database);
  auto account = players.Describe(other, token);
  Wire::PlayerOnConflictModel offer{players.Links(other)};
  offer.ShouldRecover = true;
  offer.Id = other.Id;
  offer.Token = token;
  offer.LastAction = account.LastAction.Utc();
  offer.DateCreated = account.DateCreated;
  offer.PuzzlesSolved = Statistics(other).All().TotalGamesPlayed;
  offer.ChamaStreak = Flame(other).On(DayOf(call.Now.ToLocal())).DiasAcesa;
  offer.Coins = Wallet(other).Contents().ValorConsolidado;
  offer.Level = Experience(other).Level().Level;
  offer.NameOfCaller = players.LastName(caller);
  return offer;
}

// True if the account is as it was created. The server doesn't know what was typed into an unfinished puzzle.
bool IsUnused(const Player& player) {
  auto wallet = Wallet(player).Contents();
  return !Plays(player).HasBegunAny() && Experience(player).Level().TotalXp == 0 && !Profile(player).Exists() &&
         wallet.ValorConsolidado == Wallet::StartingCoins && wallet.ValoresAReceber.empty();
}

// A link is often the only way to open an account. So it is taken away only from an account that has nothing to lose. A
// name opens its account at every network, because few players remember at which of them they gave it.
Reply<Wire::PlayerSocialConnectModel> Link(const Provider& provider, const Call& call, const Player& player,
                                           const Proof& proof) {
  auto account = AccountBehind(proof.*provider.Code, provider.Name);
  if (!account) return Refuse("The network doesn't know this sign-in.");

  Players players(call.Database);
  auto namesake = players.WithName(*account);
  if (namesake && namesake->Id != player.Id && !IsUnused(*namesake)) {
    // The caller may decline, so the saved account isn't signed in yet.
    auto token = players.GiveToken(*namesake);
    players.LinkAtLogin(token, provider.Network, *account);
    return Wire::PlayerSocialConnectModel{.Conflict = OfferToRecover(call, player, *namesake, token)};
  }

  players.Link(player, provider.Network, *account);
  Announce(call, player, Deeds::ProgressSaved{});
  return Wire::PlayerSocialConnectModel();
}

void ConnectSocialAchievement(const Call& call, const Player& player) {
  if (!Players(call.Database).Links(player).FacebookId.empty()) Announce(call, player, Deeds::ProgressSaved{});
}

Wire::PlayerRefreshModel Unlink(const Provider& provider, const Call& call, const Player& player) {
  Players players(call.Database);
  players.SignOut(player, provider.Network);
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
  if (!code.starts_with(start) || PlayerName(code.substr(start.size())).empty()) return {};
  return std::string(code.substr(start.size()));
}

}
