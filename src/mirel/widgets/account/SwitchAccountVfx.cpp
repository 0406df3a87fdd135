/*
 * Animates the choice between two account cards. Each select method stores the second card's
 * position before anything moves, and SwitchBack returns the card there while the hidden one grows
 * again. A switch back therefore needs a select before it.
 */
#include "mirel/widgets/account/SwitchAccountVfx.h"

#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"
#include "platform/ui/CanvasGroup.h"

namespace Mirel::Account {

// Size and opacity go to the same value: 0 hides the card, 1 shows it in full.
static void Scale(const Sequence& sequence, double at, Node& card, float to, float seconds) {
  sequence.Insert(at, Animate(card).Scale(to, seconds).With(Ease::OutQuad));
  sequence.Insert(at, Animate(*card.Find<CanvasGroup>()).Alpha(to, seconds).With(Ease::OutBack));
}

void SwitchAccountVfx::FirstSelect() {
  startPosition_ = SecondAccount->Place.Position();
  Scale(Sequence(*this), 0, *SecondAccount, 0, 0.5f);
}

void SwitchAccountVfx::SecondSelect() {
  startPosition_ = SecondAccount->Place.Position();
  Sequence change(*this);
  Scale(change, 0, *FirstAccount, 0, 0.3f);
  // Starts while the first card is still shrinking, and ends at 0.4 seconds, 0.1 after it.
  change.Insert(0.1, Animate(*SecondAccount).Position(FirstAccount->Place.Position(), 0.3f));
  change.With(Ease::InSine);
}

void SwitchAccountVfx::SwitchBackFirstAccount() { SwitchBack(*FirstAccount); }
void SwitchAccountVfx::SwitchBackSecondAccount() { SwitchBack(*SecondAccount); }

void SwitchAccountVfx::SwitchBack(Node& hidden) {
  Sequence change(*this);
  // After FirstSelect the second card hasn't moved, so this changes nothing.
  change.Insert(0, Animate(*SecondAccount).Position(startPosition_, 0.3f));
  Scale(change, 0.1, hidden, 1, 0.3f);
  change.With(Ease::InSine);
}

}
