/*
 * Shows wrong guesses in two ways: a chip that flies from the board to a counter, and a dialog
 * that lists the words. Both get their chips from AddChip. The dialog is built in two steps: the
 * template leaves an empty column in WrongWordsRect, and Init later fills it through the set-up
 * function in the scene data.
 */
#include "mirel/games/consensus/ConsensusWrongWords.h"

#include "mirel/widgets/dialogs/DialogPanel.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"
#include "platform/layout/Fitters.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"
#include "platform/text/Culture.h"
#include "platform/text/Letters.h"
#include "platform/ui/CanvasGroup.h"

namespace Mirel::Consensus {

namespace {

constexpr float ChipHeight = 46, ChipGap = 8;
constexpr int MostChipsSeen = 7;

// The text is put in lower case first, so "ICE cream" becomes "Ice Cream". Only a space starts a
// new word, so "ice-cream" becomes "Ice-cream".
std::string CapitalizeEachWord(std::string_view text) {
  Letters letters(ToCultureLower(text));
  for (int i = 0; i < letters.Count(); i++)
    if (i == 0 || letters[i - 1] == U' ') letters[i] = CasingCulture().Upper(letters[i]);
  return letters.ToString();
}

Builder AddChip(Builder& parent, std::string word) {
  auto chip = parent.Row({.Height = ChipHeight, .Spacing = 7, .Padding = Margins::Of(16, 0), .Stretch = false});
  chip.Named("WrongWord").Boxed("wrong-word").Icon("close", 20, "bad");
  chip.PlayerText("card", std::move(word));
  return chip;
}

}

// The counter's position is read when the motion is built, so the counter must already be in its
// place. The layer and the counter are still used while the motion runs and have to outlive it.
Motion FlyWrongWord(const std::string& word, Node& layer, const Node& board, Node& counter) {
  auto place = Builder(layer).Pinned("WrongWordVfx", {}, {});
  auto& fade = place.Add<CanvasGroup>();
  // The first animation starts at 0.5, and without this the chip would be visible before that.
  fade.SetAlpha(0);
  // The chip passes over other controls and must not catch presses meant for them.
  fade.BlocksPointer = false;
  AddChip(place, CapitalizeEachWord(word)).Add<ContentFitter>();
  auto& chip = place.Here;
  chip.Place.SetPosition(board.Place.WorldArea().Center());

  // The times depend on each other. The flight starts at 1.1 and takes 0.8, so the chip arrives at
  // 1.9, when its fading ends and the counter starts to grow. If one of them changes, the others
  // have to follow.
  return Sequence(layer)
      .Insert(0.5, Animate(chip).Scale(1.5f, 0.3f).With(Ease::OutBack))
      .Join(Animate(fade).Alpha(1, 0.3f))
      .Insert(1.1, Animate(chip).Position(counter.Place.Position(), 0.8f).With(Ease::InOutCirc))
      .Join(Animate(chip).Scale(0.25f, 0.8f).With(Ease::InQuad))
      .Insert(1.8, Animate(fade).Alpha(0, 0.1f))
      .Insert(1.9, Animate(counter).Scale(1.15f, 0.2f).With(Ease::OutBack))
      .Insert(2.2, Animate(counter).Scale(1, 0.2f).With(Ease::OutBack))
      .Call([&chip] { chip.Destroy(); });
}

const Template<ConsensusWrongWordsModalController> ConsensusWrongWordsModalTemplate =
    [](Builder& ui) -> ConsensusWrongWordsModalController& {
  auto panel = Dialogs::DialogPanel(ui);
  auto& dialog = panel.Add<ConsensusWrongWordsModalController>();
  Dialogs::DialogIcon::Add(panel, "list", "consensus");
  panel.Text("heading", TextKey::consensus_wrong_words_modal_title);
  Dialogs::DialogMessage(panel, TextKey::consensus_wrong_words_modal_text);
  dialog.WrongWordsRect = panel.Column({.Padding = {.Top = 10}}).Here;
  dialog.CloseButton = Dialogs::AddCloseButton(panel);
  return dialog;
};

// Every call adds a new list to WrongWordsRect, so a dialog should get just one.
void ConsensusWrongWordsModalController::Init(const std::vector<std::string>& words, Action onClose) {
  CloseButton->SetClick([this, onClose] { CloseThen(onClose); });
  // The list grows by 54 for each word: three words give 162. From seven words on it stays at 378,
  // and the rest is reached by scrolling.
  float height = (ChipHeight + ChipGap) * float(std::min(int(words.size()), MostChipsSeen));
  auto list = Builder(*WrongWordsRect).Scrolling({.Height = height, .Spacing = ChipGap, .Stretch = false});
  for (auto& word : words) AddChip(list, ToCultureUpper(word));
}

LegacyModalSceneData ConsensusWrongWordsModal(std::vector<std::string> words, Action onClose) {
  // The words and the action are captured by copy, because this function has returned by the time
  // the dialog is set up.
  auto setUp = [=](ConsensusWrongWordsModalController& dialog) { dialog.Init(words, onClose); };
  return {"ConsensusWrongWordsModal", ConsensusWrongWordsModalTemplate, setUp};
}

}
