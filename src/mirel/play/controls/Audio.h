/*
 * Names the game sounds; the order of the values selects their files.
 */
#pragma once

namespace Mirel {
class IGenericSceneManager;
}

namespace Mirel::Play {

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
