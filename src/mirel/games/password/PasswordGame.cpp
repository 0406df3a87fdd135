#include "mirel/games/password/PasswordGame.h"

#include "mirel/games/password/PasswordService.h"

namespace Mirel::Password {

Play::Game PasswordGame() {
  return {.Type = Wire::PuzzleType::Password, .AddServices = Play::AddServices<PasswordService>};
}

}
