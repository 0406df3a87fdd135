/*
 * Builds and runs a card that shows an account's title and creation date and can be selected by
 * pressing it. The template makes the parts, Init connects the press and sets the date, and
 * SetTitle fills the title. Presses go through SelectCard, which stores the choice, shows it and
 * tells the listeners.
 */
#include "mirel/screens/account/AccountInfoCard.h"

#include "mirel/services/locale/DateWords.h"
#include "mirel/services/values/Player.h"
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/design/DsImage.h"
#include "pelto/ui/TextController.h"

namespace Mirel::Account {

const Template<AccountInfoCardController> AccountInfoCardTemplate = [](Builder& ui) -> AccountInfoCardController& {
  Stack row{.Height = 104, .Spacing = 16, .Padding = Margins::Of(22, 0), .Stretch = false};
  auto face = ui.Pressable("Ghost", row, Axis::Horizontal);
  auto& card = face.Control().Owner().Add<AccountInfoCardController>();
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
    // Presses are ignored after ConfirmCard, until Reset allows them again.
    if (selectable_) SelectCard(!selected_);
  });
  Parts.Date->SetText(FormatText(createDate, DateWords(player.DateCreated.Date())));
  // Reset leaves this value alone, so a card that is initialised again has to clear it here.
  selected_ = false;
  Reset();
}

void AccountInfoCardController::SetTitle(const Words& title) { Parts.Title->SetText(title); }

void AccountInfoCardController::SelectCard(bool selected) {
  selected_ = selected;
  ShowSelected(selected);
  // Emitted even if the value is the same as before, and also when code rather than a press
  // selects the card.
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

}
