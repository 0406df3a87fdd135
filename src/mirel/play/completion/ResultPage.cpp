#include "mirel/play/completion/ResultPage.h"

namespace Mirel::Play {

std::string XpAmount(int xp) { return fmt::format("<sprite=0> {}", xp); }
std::string CoinAmount(int coins) { return fmt::format("<sprite=1> {}", coins); }

}
