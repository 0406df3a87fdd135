#include "mirel/services/account/PlayerService.h"

#include "mirel/services/account/SocialService.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "pelto/database/Single.h"
#include "wire/Account.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Mirel::Account {

void PlayerService::LoadLocalAccount() {
  Device = FirstOrNew<Pelto::Device>(Documents());
  Current = First<Account::Player>(Documents());
  if (HasPlayer()) Api().SetupToken(Current->AccountInfo.Token);
}

Task<ServiceResponse<>> PlayerService::TryRegister() {
  if (HasPlayer()) co_return ServiceResponse<>(true, Wire::MirelApiEndpoint.PlayerRegister);
  co_return co_await RegisterNewPlayer();
}

Task<ServiceResponse<>> PlayerService::RegisterNewPlayer() {
  auto data = GetDeviceData();
  data.AddField("memoryGb", Utils.DeviceInfo->MemoryMegabytes / 1000.0);
  auto answer =
      co_await Api().Post<Wire::PlayerRegisterModel>(Wire::MirelApiEndpoint.PlayerRegister, data, WithToken::No);
  if (answer.Ok()) {
    auto& account = *answer.Record;
    CreatePlayer({account.Id, {account.Id, account.Token}, account.LastAction, DateTimeOffset(account.DateCreated)});
    GetService<Analytics::MirelAnalyticsService>().player_created();
  }
  co_return answer;
}

Task<ServiceResponse<>> PlayerService::EraseData() {
  auto answer = co_await Api().Post(Wire::MirelApiEndpoint.PlayerEraseData);
  if (answer.Fail()) co_return answer;

  GetService<SocialService>().LogoutFromSdks();
  if (auto done = Documents().ClearData(); !done) Log::Error("The device's data stay: {}", done.error().what());
  co_return answer;
}

void PlayerService::CreatePlayer(Account::Player player) {
  auto session = Documents().CreateSession();
  if (Current && Current->Id != player.Id) session.Remove(Current);
  Current = std::make_shared<Account::Player>(std::move(player));
  session.Save(Current);
  if (auto done = session.Complete(); !done) Log::Error("The account could not be kept: {}", done.error().what());

  Api().SetupToken(Current->AccountInfo.Token);
  GetService<SocialService>().KeychainWrite();
}

HttpData PlayerService::GetDeviceData() const {
  auto& device = *Utils.DeviceInfo;
  return {
      {"deviceId", Device->Id},           {"pushId", PushId},
      {"firebasePushId", FirebasePushId}, {"model", device.Model},
      {"type", device.PhoneOrTablet},     {"osVersion", device.OsVersion},
      {"hardwareId", device.HardwareId},  {"idfa", device.Idfa},
  };
}

}
