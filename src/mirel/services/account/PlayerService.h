#pragma once
#include "mirel/services/signin/SocialLoginType.h"
#include "mirel/services/values/Player.h"
#include "pelto/boot/IBootable.h"
#include "pelto/device/DeviceRecord.h"
#include "pelto/service/BaseService.h"

namespace Wire {
struct PlayerRegisterModel;
struct PlayerTesteAbGrupo;
}

namespace Mirel::Account {

// Every player starts with a guest account on the server, and this device remembers it.
class PlayerService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  // Stores this account as the player's, before the game starts.
  static void Keep(Database&, const Wire::PlayerRegisterModel&);

  void LoadLocalAccount();
  // Finds or opens an account on the server, unless this device has one already.
  Task<ServiceResponse<>> TryRegister();
  Task<ServiceResponse<>> RefreshPlayer();  // fetches which networks are linked
  void ResolvePlayer(SocialLoginType foundBy, Account::Player remotePlayer);
  // Erases the data on the server. `ApplicationService::ForgetPlayer` erases what this device has.
  Task<ServiceResponse<>> EraseData();

  bool HasPlayer() const { return player_ != nullptr; }
  const Account::Player& Player() const { return *player_; }

  HttpData GetDeviceData() const;
  bool IsPlayerIdfaBlocked() const;  // true if the device hides its id from advertisers

  // Only the developer's tools call these two.
  Task<ServiceResponse<std::vector<Wire::PlayerTesteAbGrupo>>> GetAbGroups();
  Task<ServiceResponse<>> DebugOverrideCreatedDate(DateTime);

  // The addresses for push messages, once the device has given them.
  std::optional<std::string> PushId, FirebasePushId;

private:
  Task<ServiceResponse<>> TryToRecover();
  Task<ServiceResponse<>> RecoverByPlayGames();
  Task<ServiceResponse<>> RecoverPlayer(HttpData, SocialLoginType);
  Task<ServiceResponse<>> RegisterNewPlayer();
  Task<ServiceResponse<>> Register(HttpData);
  void ReportPlayGamesLogin(SocialLoginStatus);
  void CreatePlayer(Account::Player);

  std::shared_ptr<Account::Player> player_;
  std::shared_ptr<Pelto::Device> device_;
};

}
