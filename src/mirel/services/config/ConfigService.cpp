/*
 * Fetches the server's configuration into memory, and keeps the player's local game settings in
 * the database. LoadLocalGameConfig has to run before either Update method, since both write
 * through the pointer that it fills.
 */
#include "mirel/services/config/ConfigService.h"

#include "pelto/database/SaveLater.h"
#include "pelto/database/Single.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Mirel::Config {

Task<ServiceResponse<>> ConfigService::RequestConfig() {
  auto answer = co_await Api().Post<Wire::ConfigModel>(Wire::MirelApiEndpoint.ConfigGet);
  if (answer.Fail()) co_return Failure(answer);

  // A failed request returns above, so an earlier configuration stays in use.
  SetConfig(std::move(*answer.Record));
  co_return answer;
}

void ConfigService::LoadLocalGameConfig() { localGameConfig_ = FirstOrNew<Config::LocalGameConfig>(Documents()); }

void ConfigService::UpdateCrosswordAutoCheckLocalConfig(bool autoCheckOn) {
  localGameConfig_->CrosswordsAutoCheckOn = autoCheckOn;
  SaveLater(Utils.Database, localGameConfig_);
}

void ConfigService::UpdateCryptogramAutoFillLocalConfig(bool autoFillOn) {
  localGameConfig_->CryptogramAutoFillOn = autoFillOn;
  SaveLater(Utils.Database, localGameConfig_);
}

}
