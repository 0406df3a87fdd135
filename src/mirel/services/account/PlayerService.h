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

// Who plays. Everybody starts as a guest of the server, and stays the same one on this device.
class PlayerService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  // Makes that account the device's, before the game starts.
  static void Keep(Database&, const Wire::PlayerRegisterModel&);

  void LoadLocalAccount();
  Task<ServiceResponse<>> TryRegister();  // without a player: finds the account that this device knows of, or opens one
  Task<ServiceResponse<>> RefreshPlayer();                                    // fetches which networks are linked
  void ResolvePlayer(SocialLoginType foundBy, Account::Player remotePlayer);  // makes that account the device's
  Task<ServiceResponse<>> EraseData();  // on the server; see `ApplicationService::ForgetPlayer` for the device

  bool HasPlayer() const { return player_ != nullptr; }
  const Account::Player& Player() const { return *player_; }

  HttpData GetDeviceData() const;    // what the server wants to know of this device
  bool IsPlayerIdfaBlocked() const;  // the device hides its id from advertisers

  // For developers.
  Task<ServiceResponse<std::vector<Wire::PlayerTesteAbGrupo>>> GetAbGroups();
  Task<ServiceResponse<>> DebugOverrideCreatedDate(DateTime);

  std::optional<std::string> PushId, FirebasePushId;  // by which it can be sent messages; none until it was asked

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
