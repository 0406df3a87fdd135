/*
 * Holds the latest state of the piggy bank and claims its coins. Claim waits its turn behind
 * earlier calls, and a single answer then updates both the bank and the wallet.
 */
#include "mirel/services/coins/PiggyBankService.h"

#include "mirel/services/coins/WalletService.h"
#include "mirel/services/config/ConfigService.h"
#include "mirel/services/schedule/Schedule.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Mirel::Coins {

void PiggyBankService::SetPiggyBank(PlayerPiggyBank bank) {
  bank_ = bank;
  OnUpdate.Emit();
}

Task<ServiceResponse<Wire::PiggyBankClaimResultModel>> PiggyBankService::Claim() {
  auto answer = co_await PostInTurn<Wire::PiggyBankClaimResultModel>(Wire::MirelApiEndpoint.PiggyBankClaim);
  // A failed claim leaves the reminder, the bank and the wallet as they were.
  if (answer.Fail()) co_return Failure(answer);

  auto& reminder = GetService<Config::ConfigService>().Config().Notification.PiggyBankFull;
  Notifications::Schedule(Utils).Cancel(Notifications::Schedule::Named(reminder.Identificador));
  // OnUpdate fires before the wallet changes, so a handler that runs at once still sees the old
  // receivables.
  SetPiggyBank(answer.Record->PiggyBank);
  GetService<WalletService>().UpdateWallet(answer.Record->PlayerCarteira);
  co_return Success(*answer.Record, answer);
}

}
