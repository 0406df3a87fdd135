#include "server/coins/Coins.h"

#include "server/api/Registry.h"
#include "server/coins/Wallet.h"
#include "server/config/Config.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Server {

namespace {

struct Amount {
  int Coins = 0;
};
BOOST_DESCRIBE_STRUCT(Amount, (), (Coins))

struct Collection {
  Guid Recebivel;
  bool IsDoubleCoins = false;
};
BOOST_DESCRIBE_STRUCT(Collection, (), (Recebivel, IsDoubleCoins))

Wire::WalletModel GetWallet(const Player& player) { return Wallet(player).Contents(); }

Reply<Wire::WalletModel> SpendCoins(const Player& player, const Amount& amount, Attempt attempt) {
  Wallet wallet(player);
  if (attempt.IsRepetition) return wallet.Contents();
  if (!wallet.Spend(amount.Coins)) return Refuse("The wallet doesn't hold that amount");
  return wallet.Contents();
}

Wire::WalletModel CollectCoins(const Player& player, const Collection& collection) {
  Wallet wallet(player);
  wallet.Collect(collection.Recebivel, collection.IsDoubleCoins);
  return wallet.Contents();
}

// The player gets at most what the configuration offers, unless the amount doubles the coins of the latest puzzle.
Reply<Wire::WalletModel> ReceiveFreeCoins(const Call& call, const Player& player, const Amount& amount,
                                          Attempt attempt) {
  Wallet wallet(player);
  // While an offer is open, it counts as new, even if the player gave up on an earlier request with the same id.
  if (wallet.TakeAgain(amount.Coins) || attempt.IsRepetition) return wallet.Contents();

  auto offer = ConfigFor(call, player).Ads.Rewarded.RewardedFreeCoinsPlacement;
  auto today = DayOf(call.Now.ToLocal());
  if (amount.Coins < 0) return Refuse("coins is negative", ApiResponseStatus::InputError);
  if (wallet.FreeGrantsOn(today) >= offer.DailyLimit) return Refuse("There are no more free coins today");

  wallet.CountFreeGrant(today);
  wallet.Add(std::min(amount.Coins, offer.Coins));
  return wallet.Contents();
}

}

void RegisterCoins(Registry& registry) {
  using Wire::MirelApiEndpoint;
  registry.AddTables(Wallet::Tables);
  registry.Add(MirelApiEndpoint.PlayerGetWallet, GetWallet);
  registry.Add(MirelApiEndpoint.PlayerSpendCoins, SpendCoins);
  registry.Add(MirelApiEndpoint.PlayerCollectCoins, CollectCoins);
  registry.Add(MirelApiEndpoint.PlayerReceiveFreeCoins, ReceiveFreeCoins);
}

}
