/*
 * Turns a sound's enum value into a clip and plays it through the screen's audio manager.
 */
#include "mirel/play/controls/Audio.h"

#include "mirel/widgets/scene/IGenericSceneManager.h"
#include "mirel/widgets/sound/AudioManager.h"
#include "platform/assets/Assets.h"

namespace Mirel::Play {

void PlaySfx(IGenericSceneManager& screen, Audio audio) {
  // The order must match Audio, whose value is the index: Section is 8 and plays "notice".
  static constexpr std::string_view files[] = {"win",   "lose", "correct", "incorrect", "power-up", "key",
                                               "erase", "turn", "notice",  "lock",      "unlock",   "transition"};
  auto clip = Assets::Current().Get<AudioClip>(fmt::format("sounds/{}.ogg", files[int(audio)]));
  screen.GetManager<Sound::AudioManager>().PlaySfx(clip);
}

}
