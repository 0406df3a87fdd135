/*
 * Shows bonus words in three places: a counter button during play, a dialog with the words and
 * their reward, and the rows of word pills that other code can reuse. The dialog's template
 * creates the controls and stores them in the controller, and only then can Init write into them.
 * Coin sums come from CoinsFor, so that the rule for disabled rewards stands in one place.
 */
#include "mirel/games/permuto/PermutoBonusWords.h"

#include "mirel/play/completion/ResultPage.h"
#include "mirel/services/locale/NumberWords.h"
#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "pelto/design/DsImage.h"
#include "pelto/text/TextKeys.h"
#include "platform/motion/Animate.h"
#include "platform/scene/ParticleSystem.h"
#include "platform/text/Culture.h"
#include "wire/config/PuzzleConfig.h"

namespace Mirel::Permuto {

namespace {

// Up to 3 * 7 = 21 words are shown without scrolling.
constexpr std::size_t WordsInRow = 3, MostRowsShown = 7;
constexpr float WordHeight = 42, WordGap = 8;

const ParticleStyle Sparks{.Burst = 14,
                           .Duration = 0.1f,
                           .Lifetime = {0.4f, 0.7f},
                           .Speed = {90, 190},
                           .Size = {12, 22},
                           .EndSize = 0,
                           .Direction = {0, 360},
                           .Spin = {-180, 180}};

}

// The count reads 0 and the star has no puzzle colour until Init is called.
PermutoBonusWordsController& PermutoBonusWordsController::On(Builder face) {
  auto& counter = Clickable<PermutoBonusWordsController>("BonusWords", face.Control());
  auto row = face.Row({.Height = 52, .Spacing = 4, .Stretch = false});
  counter.star_ = row.Icon("sparkle", 28);
  counter.count_ = row.Text("title", "0");
  counter.count_->Owner().Name = "BonusCount";
  face.Text("tag", TextKey::permuto_bonus_words_left, {.Width = 60});
  counter.particles_ = row.Filling("Sparks").Add<ParticleSystem>(Sparks);
  return counter;
}

void PermutoBonusWordsController::Init(std::size_t found, const PermutoColors& colors) {
  star_->SetColor(colors.Fill);
  count_->SetText(std::to_string(found));
}

// Takes the new total, not an increment. The number jumps to one and a half times its size and
// settles back while the sparks fly.
void PermutoBonusWordsController::CountNewWord(std::size_t found) {
  count_->SetText(std::to_string(found));
  count_->Place().SetScale(1.5f);
  Animate(count_).Scale(1, 0.4f).With(Ease::OutBack);
  particles_->Play();
}

// The close action is set first because a short list leaves the method early. With coins enabled,
// 4 words at 5 coins each show a reward of 20. Otherwise the description keeps the template's text
// and the reward line gives the number of words.
void PermutoBonusWordsModalController::Init(const std::vector<WordDictionaryWord>& words,
                                            const Wire::PermutoConfigModel& config, Action onClose) {
  CloseButton->SetSingleClick([this, onClose] { CloseThen(onClose); });
  if (config.CoinsPerBonusEnabled) {
    BonusWordsDescription->SetText(Filled(TextKey::bonus_permuto_modal_text, config.CoinsPerBonusAmount));
    CurrentReward->SetText(
        Filled(TextKey::bonus_permuto_modal_coins, Play::CoinAmount(CoinsFor(words.size(), config))));
  } else {
    CurrentReward->SetText(Labeled(Words(TextKey::bonus_permuto_modal_title), std::to_string(words.size())));
  }

  std::vector<PermutoWordFound> found;
  for (auto& word : words) found.push_back({word.Word, /*IsBonus=*/true});
  Builder list(*BonusWordsRect);
  if (words.size() <= WordsInRow * MostRowsShown) return AddWordsFound(list, found);
  // The half row lets a part of the eighth row show, a sign that the list goes on: 7.5 * (42 + 8)
  // = 375.
  auto scrolling = list.Scrolling({.Height = (MostRowsShown + 0.5f) * (WordHeight + WordGap)});
  AddWordsFound(scrolling, found);
}

// Init uses the description, list area, reward and close button without a check, so all of them
// must be set here.
const Template<PermutoBonusWordsModalController> PermutoBonusWordsModalTemplate =
    [](Builder& ui) -> PermutoBonusWordsModalController& {
  auto panel = Dialogs::DialogPanel(ui);
  auto& dialog = panel.Add<PermutoBonusWordsModalController>();
  Dialogs::DialogIcon::Add(panel, "sparkle", "permuto");
  panel.Text("title", TextKey::bonus_permuto_modal_title);
  dialog.BonusWordsDescription = Dialogs::DialogMessage(panel, TextKey::bonus_permuto_modal_new_text);
  dialog.BonusWordsRect = panel.Column({.Padding = Margins::Of(0, 6)}).Here;
  dialog.CurrentReward = panel.Text("heading", "");
  Play::AllowAmounts(*dialog.CurrentReward);
  dialog.CloseButton = Dialogs::AddCloseButton(panel);
  return dialog;
};

LegacyModalSceneData PermutoBonusWordsModal(std::vector<WordDictionaryWord> words, Wire::PermutoConfigModel config,
                                            Action onClose) {
  // Captures copies of the words, the config and the action, because the dialog is set up after
  // this function has returned.
  auto setUp = [=](PermutoBonusWordsModalController& dialog) { dialog.Init(words, config, onClose); };
  return {"PermutoBonusWordsModal", PermutoBonusWordsModalTemplate, setUp};
}

// Cuts the list into rows of three: 7 words give rows of 3, 3 and 1. An empty list leaves an empty
// column.
void AddWordsFound(Builder& column, const std::vector<PermutoWordFound>& words) {
  auto list = column.Column({.Spacing = WordGap}).Named("WordsFound");
  for (std::size_t first = 0; first < words.size(); first += WordsInRow) {
    auto row = list.Row({.Spacing = WordGap, .Stretch = false});
    for (auto& [word, isBonus] : words | std::views::drop(first) | std::views::take(WordsInRow)) {
      auto pill = row.Row({.Width = 142, .Height = WordHeight, .Spacing = 5, .Stretch = false}).Boxed("pill");
      if (isBonus) pill.Icon("sparkle", 18, "permuto");
      pill.Text("pill", ToCultureUpper(word));
    }
  }
}

// Gives 0 when the reward is disabled, whatever amount the config holds.
int CoinsFor(std::size_t bonusWords, const Wire::PermutoConfigModel& config) {
  return config.CoinsPerBonusEnabled ? int(bonusWords) * config.CoinsPerBonusAmount : 0;
}

}
