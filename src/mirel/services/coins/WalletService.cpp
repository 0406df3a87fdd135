/*
 * Runs the wallet's server calls and announces new balances through WalletChange. Each successful
 * answer brings a complete wallet that replaces the local one, so no balance is calculated here.
 * Collecting goes through payments_ and spending through charges_, which both repeat a request id
 * when the outcome of an earlier call is open. The lookups return pointers into the receivables,
 * which the next wallet update makes invalid.
 */
#include "mirel/services/coins/WalletService.h"

#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Mirel::Coins {

using Wire::MirelApiEndpoint, Wire::WalletModel;

namespace {

using enum ReceivableSourceId;

bool IsLevelUp(const Receivable& grant) {
  return grant.IndiceOrigem == LevelUp || grant.IndiceOrigem == OldPlayerLevelUp;
}
// Unknown belongs to neither group, so the level-up and non-level-up lookups both pass over such a
// grant.
bool IsNonLevelUp(const Receivable& grant) { return !IsLevelUp(grant) && grant.IndiceOrigem != Unknown; }

// True if the server has refused, and therefore taken no coins. After any other failure it may have taken them.
bool IsRefusal(const ApiResponse<>& answer) {
  // An error in the support code or an exception means that the server's decision isn't known,
  // even if the status is Error.
  bool wasRead = !answer.SupportCode.HasError() && answer.SupportCode.Exception.empty();
  return wasRead && answer.Fail() && answer.Status() == ApiResponseStatus::Error;
}

// Also takes reverse iterators, which is how LastNonLevelUpReceivable gets the last match;
// `&*found` gives the element's address in both cases.
const Receivable* Find(auto first, auto last, auto test) {
  auto found = std::find_if(first, last, test);
  return found == last ? nullptr : &*found;
}

}

// The cast drops the fraction, so a product of 37.5 gives 37 coins.
int MultipliedValue(const Receivable& grant) { return int(grant.Valor * grant.Multiplicador); }

const Receivable* WalletService::FirstNonLevelUpReceivable() const {
  return Find(Receivables().begin(), Receivables().end(), IsNonLevelUp);
}

const Receivable* WalletService::LastNonLevelUpReceivable() const {
  return Find(Receivables().rbegin(), Receivables().rend(), IsNonLevelUp);
}

const Receivable* WalletService::GetLevelUpReceivable() const {
  return Find(Receivables().begin(), Receivables().end(), IsLevelUp);
}

const Receivable* WalletService::GetBySourceId(ReceivableSourceId source) const {
  return Find(Receivables().begin(), Receivables().end(), [&](auto& grant) { return grant.IndiceOrigem == source; });
}

void WalletService::SetWallet(WalletModel wallet) {
  UpdateWallet(std::move(wallet));
  WalletChange.Emit(Coins(), /*collect=*/false, /*silent=*/true);
}

// Without playOnChange the listeners hear nothing, and the caller has to emit WalletChange itself,
// as SetWallet and CollectCoins do.
void WalletService::UpdateWallet(WalletModel wallet, bool playOnChange) {
  wallet_.UpdateWallet(std::move(wallet));
  if (playOnChange) WalletChange.Emit(Coins(), /*collect=*/false, /*silent=*/false);
}

Task<ServiceResponse<>> WalletService::RequestWallet() {
  auto answer = co_await Api().Post<WalletModel>(MirelApiEndpoint.PlayerGetWallet);
  if (answer.Ok()) SetWallet(*answer.Record);
  co_return answer;
}

// Takes the grant by value because it is still needed after UpdateWallet, which replaces the list
// that a reference from one of the lookups would point into.
Task<ServiceResponse<>> WalletService::CollectCoins(Receivable grant, bool useMultiplier) {
  HttpData data{{"isDoubleCoins", useMultiplier}, {"recebivel", grant.Id}};
  // The fields are part of the key in payments_, so a retry repeats the id only if useMultiplier
  // is the same as well.
  auto answer = co_await payments_.Post<WalletModel>(&Api(), MirelApiEndpoint.PlayerCollectCoins, data);
  if (answer.Fail()) co_return answer;

  UpdateWallet(*answer.Record);
  // This amount goes to analytics only; the balance comes from the server's answer.
  int amount = useMultiplier ? MultipliedValue(grant) : grant.Valor;
  GetService<Analytics::MirelAnalyticsService>().currency_received(grant.IndiceOrigem, amount);
  WalletChange.Emit(Coins(), /*collect=*/true, /*silent=*/false);
  co_return answer;
}

Task<ServiceResponse<>> WalletService::GetFreeCoins(int amount) {
  HttpData data{{"coins", amount}};
  // After a failure, asking for the same amount again repeats the request id, while another amount
  // counts as a new request.
  auto answer = co_await payments_.Post<WalletModel>(&Api(), MirelApiEndpoint.PlayerReceiveFreeCoins, data);
  if (answer.Fail()) co_return answer;

  UpdateWallet(*answer.Record);
  GetService<Analytics::MirelAnalyticsService>().currency_received("FreeCoins", amount);
  WalletChange.Emit(Coins(), /*collect=*/true, /*silent=*/false);
  co_return answer;
}

Task<ServiceResponse<SpendableCode>> WalletService::SpendCoins(int amount) {
  // No request goes out, and the response still counts as a success, so callers must check the
  // code to tell CantSpend from SpendOk.
  if (!CanSpendCoins(amount)) co_return Success(SpendableCode::CantSpend);

  auto requestId = charges_.Begin(amount);
  HttpData data{{"coins", amount}, {"requestId", requestId}};
  auto answer = co_await Api().Post<WalletModel>(MirelApiEndpoint.PlayerSpendCoins, data);
  // A success or a refusal closes the charge. After any other failure it stays open, and the next
  // SpendCoins of the same amount sends the same id again.
  charges_.End(requestId, /*settled=*/answer.Ok() || IsRefusal(answer));
  // A refusal suggests that the local balance differs from the server's, so the wallet is fetched
  // anew. If that fails too, the old one stays.
  if (IsRefusal(answer)) {
    auto actual = co_await Api().Post<WalletModel>(MirelApiEndpoint.PlayerGetWallet);
    if (actual.Ok()) UpdateWallet(*actual.Record, /*playOnChange=*/true);
  }
  // Reports the failure of the spending itself, even if the wallet was fetched successfully after
  // it.
  if (answer.Fail()) co_return ServiceResponse<SpendableCode>(SpendableCode::SpendFail, answer);

  UpdateWallet(*answer.Record, /*playOnChange=*/true);
  co_return Success(SpendableCode::SpendOk, answer);
}

}
