#include "mirel/screens/account/AccountInfoCard.h"

#include "mirel/services/account/Player.h"
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/design/DsImage.h"
#include "pelto/ui/TextController.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"
#include "platform/text/Culture.h"
#include "platform/ui/CanvasGroup.h"

namespace Mirel::Account {

namespace {

// Scales and fades a card to 0 or to 1.
Sequence Resize(Node& card, float to, float seconds) {
  return Sequence(card)
      .Append(Animate(card).Scale(to, seconds))
      .Join(Animate(*card.Find<CanvasGroup>()).Alpha(to, seconds).With(Ease::OutBack));
}

}

const Template<AccountInfoCardController> AccountInfoCardTemplate = [](Builder& ui) -> AccountInfoCardController& {
  Stack row{.Height = 104, .Spacing = 16, .Padding = Margins::Of(22, 0), .Stretch = false};
  auto face = ui.Pressable("Ghost", row, Axis::Horizontal);
  auto& card = face.Control().Owner().Add<AccountInfoCardController>();
  card.Owner().Add<CanvasGroup>();
  card.Parts.CardButton = Clickable("AccountCard", face.Control());

  face.Icon("person", 40, "brand");
  auto lines = face.Column({.Grow = 1, .Spacing = 2, .Members = Align::Left});
  card.Parts.Title = lines.Text("strong", "");
  card.Parts.Date = lines.Text("small", "");
  card.Parts.CheckBox = face.Icon("check", 32, "brand").Owner();
  return card;
};

void AccountInfoCardController::Init(const Player& player, const std::string& createDate) {
  Parts.CardButton->SetClick([this] {
    if (selectable_) SelectCard(!selected_);
  });
  Parts.Date->SetText(FormatText(createDate, player.DateCreated.Date().ToString("dd/MM/yyyy", Culture::Invariant())));
  selected_ = false;
  Reset();
}

void AccountInfoCardController::SetTitle(const Words& title) { Parts.Title->SetText(title); }

void AccountInfoCardController::SelectCard(bool selected) {
  selected_ = selected;
  ShowSelected(selected);
  OnSelect.Emit(selected);
}

void AccountInfoCardController::ConfirmCard() {
  ShowSelected(true);
  selectable_ = false;
}

void AccountInfoCardController::Reset() {
  ShowSelected(false);
  selectable_ = true;
}

void AccountInfoCardController::ShowSelected(bool selected) {
  Parts.CardButton->InnerButton().SetSelected(selected);
  Parts.CheckBox->SetActive(selected);
}

void SwitchAccountVfx::FirstSelect() {
  secondStart_ = SecondAccount->Place.Position();
  Resize(*SecondAccount, 0, 0.5f);
}

void SwitchAccountVfx::SecondSelect() {
  secondStart_ = SecondAccount->Place.Position();
  Sequence(*this)
      .Append(Resize(*FirstAccount, 0, 0.3f))
      .Insert(0.1, Animate(SecondAccount).Position(FirstAccount->Place.Position(), 0.3f))
      .With(Ease::InSine);
}

void SwitchAccountVfx::BringBack(Node& card) {
  Sequence(*this)
      .Append(Animate(SecondAccount).Position(secondStart_, 0.3f))
      .Insert(0.1, Resize(card, 1, 0.3f))
      .With(Ease::InSine);
}

}
