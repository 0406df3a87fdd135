/*
 * Writes XP and coin amounts with an icon in front, where sprite 0 is the star and sprite 1 the
 * coin.
 */
#include "mirel/play/completion/ResultPage.h"

#include "pelto/ui/TextController.h"

namespace Mirel::Play {

std::string XpAmount(int xp) { return fmt::format("<sprite=0> {}", xp); }
std::string CoinAmount(int coins) { return fmt::format("<sprite=1> {}", coins); }

void AllowAmounts(TextController& label) {
  auto style = label.Style();
  style.Sprites = std::make_shared<SpriteSet>(SpriteSet{{0, {"star"}}, {1, {"coin"}}});
  label.SetStyle(style);
}

}
