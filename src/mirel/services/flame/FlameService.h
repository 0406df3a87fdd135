#pragma once
#include "mirel/services/flame/PlayerFlameDomain.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Flame {

// The flame that burns as long as the player comes every day. There is none before the login, and none where the
// configuration has switched it off.
class FlameService : public BaseService {
public:
  using BaseService::BaseService;

  void SetFlame(const Wire::PlayerFlameModel&, bool puzzleCompleted);

  std::optional<FlameData> GetFlameState() const;
  bool IsEnabled() const { return Latest().BestStreak > 0; }  // who never had a streak sees no flame
  bool ShouldShowTutorial() const;

  std::optional<FlameAnimationData> GetFlameStateForAnimation();
  void SetAnimated();

  bool ShouldShowFlameRecoverModal() const { return Latest().Recuperavel; }
  int SequenciaRecuperavel() const { return Latest().SequenciaRecuperavel; }    // the streak that can be bought back
  int QuantidadeDiasApagada() const { return Latest().QuantidadeDiasApagada; }  // days that the flame has been out
  Task<ServiceResponse<>> FlameRecover(int coinsPaid);
  Task<ServiceResponse<>> FlameCancelRecover();

private:
  const Wire::ChamaConfigModel& FlameConfig() const;
  bool HasFlame() const;
  PlayerFlameData Latest() const;  // all zero without a flame
  std::shared_ptr<PlayerFlameDomain> Load() const;

  std::shared_ptr<PlayerFlameDomain> playerFlame_;
};

}
