#pragma once
#include "mirel/services/flame/PlayerFlameDomain.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Flame {

// There is no flame before the login, and none if the configuration has switched it off.
class FlameService : public BaseService {
public:
  using BaseService::BaseService;

  void SetFlame(const Wire::PlayerFlameModel&, bool puzzleCompleted);

  std::optional<FlameData> GetFlameState() const;
  bool IsEnabled() const { return Latest().BestStreak > 0; }  // players who never had a streak see no flame
  bool ShouldShowTutorial() const;

  std::optional<FlameAnimationData> GetFlameStateForAnimation();
  void SetAnimated();

  bool ShouldShowFlameRecoverModal() const { return Latest().Recuperavel; }
  int SequenciaRecuperavel() const { return Latest().SequenciaRecuperavel; }
  int QuantidadeDiasApagada() const { return Latest().QuantidadeDiasApagada; }
  Task<ServiceResponse<>> FlameRecover(int coinsPaid);
  Task<ServiceResponse<>> FlameCancelRecover();

private:
  const Wire::ChamaConfigModel& FlameConfig() const;
  bool HasFlame() const;
  PlayerFlameData Latest() const;  // all values are 0 if there is no flame
  std::shared_ptr<PlayerFlameDomain> Load() const;

  std::shared_ptr<PlayerFlameDomain> playerFlame_;
};

}
