#pragma once

namespace Mirel {
class IGenericSceneManager;
}

namespace Mirel::Play {

// The sounds of play.
enum class Audio {
  Win,
  Lose,
  Correct,
  Incorrect,
  PowerUp,
  KeyboardType,
  Erase,
  Turn,
  Section,
  Lock,
  Unlock,
  Transition
};

void PlaySfx(IGenericSceneManager&, Audio);

}
