#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/api/ApiCaller.h"
#include "pelto/service/BaseService.h"
#include "platform/object/Signal.h"
#include "wire/Prizes.h"

namespace Mirel::Coins {

using PlayerPiggyBank = Wire::PlayerPiggyBankModel;

// The player fills the piggy bank by liking posts.
class PiggyBankService : public BaseService {
public:
  using BaseService::BaseService;

  const std::optional<PlayerPiggyBank>& GetPiggyBank() const { return bank_; }  // empty before the login
  void SetPiggyBank(PlayerPiggyBank);
  bool IsFull() const { return bank_ && bank_->Coins >= bank_->Size; }

  // The coins then wait in the wallet to be collected.
  Task<ServiceResponse<Wire::PiggyBankClaimResultModel>> Claim();

  // Each call waits for the one before, so that an older answer never replaces a newer one.
  template <class Record>
  Task<ApiResponse<Record>> PostInTurn(UriCode, HttpData = {});

  Signal<> OnUpdate;

private:
  std::optional<PlayerPiggyBank> bank_;
  Task<> lastCall_ = Ready();
};

template <class Record>
Task<ApiResponse<Record>> PiggyBankService::PostInTurn(UriCode call, HttpData data) {
  Completion<> answered;
  auto before = std::exchange(lastCall_, answered.Wait());
  co_await before;
  try {
    auto answer = co_await Api().Post<Record>(call, std::move(data));
    answered.Complete();
    co_return answer;
  } catch (...) {
    answered.Complete();
    throw;
  }
}

}
