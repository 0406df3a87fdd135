#include "mirel/services/coins/WalletService.h"
#include "mirel/services/locale/NumberWords.h"
#include "mirel/widgets/coins/CostModals.h"
#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/dialogs/DialogPanel.h"

namespace Mirel::Dialogs {

namespace {

struct PowerUpFace {
  Coins::CoinsSinkType Type;
  TextKey Title;
  std::string_view Icon = "bulb";
};

using enum Coins::CoinsSinkType;
constexpr PowerUpFace Faces[] = {
    {CrosswordTradRevealLetter, TextKey::powerup_reveal_letter_label},
    {CrosswordMiniRevealLetter, TextKey::powerup_reveal_letter_label},
    {CrosswordTradLetterBomb, TextKey::powerup_letter_bomb_10, "bomb"},
    {CrosswordMiniLetterBomb, TextKey::powerup_letter_bomb_5, "bomb"},
    {HashtagRandomValidate, TextKey::tangle_powerup},
    {TangleHint, TextKey::tangle_powerup},
    {PasswordRevealYellow, TextKey::tangle_powerup},
    {NewRungleRevealLetter, TextKey::tangle_powerup},
    {ConsensusMoreMove, TextKey::tangle_powerup},
    {WordChainMoreMove, TextKey::tangle_powerup},
    {SearchHint, TextKey::search_power_up_button},
    {SudokuHint, TextKey::sudoku_button_clue},
    {PermutoRevealLetter, TextKey::permuto_powerup_reveal_letter, "reveal-letter"},
    {SecretWordRevealLetter, TextKey::permuto_powerup_reveal_letter, "reveal-letter"},
    {CryptogramRevealLetter, TextKey::permuto_powerup_reveal_letter, "reveal-letter"},
    {PermutoRevealFiveLetters, TextKey::permuto_powerup_five_letters, "reveal-letters"},
    {PermutoRevealTile, TextKey::permuto_powerup_reveal_tile, "reveal-tile"},
    {ConnectedRevealGroup, TextKey::connected_power_up_reveal_group, "show-groups"},
    {ConnectedRevealConnection, TextKey::connected_power_up_reveal_connection, "show-links"},
    {NewRungleSkip, TextKey::puzzle_complete_show_solution, "skip"},
    {ConsensusRevealLetter, TextKey::consensus_powerup_reveal_letter, "reveal-letter"},
    {ConsensusRevealLetters, TextKey::consensus_powerup_reveal_letters, "reveal-letters"},
    {WordChainRevealLetter, TextKey::wordchain_powerup_reveal_letter, "reveal-letter"},
    {WordChainRevealLetters, TextKey::wordchain_powerup_reveal_letters, "reveal-letters"},
};

PowerUpFace FaceOf(Coins::CoinsSinkType type) {
  auto found = std::ranges::find(Faces, type, &PowerUpFace::Type);
  if (found != std::end(Faces)) return *found;
  Log::Error("The sink {} has no title as a power-up.", int(type));
  return {type, TextKey::debug};
}

}

void PowerUpConfirmationModalController::Init(Coins::CoinsSink sink, std::shared_ptr<const BasePuzzle> puzzle,
                                              CostAnswer callback) {
  auto answer = [this, callback](Coins::CostConfirmationResult result) {
    CloseThen(callback ? Action(std::bind_front(callback, result)) : nullptr);
  };
  IsDisposableModal = false;
  CloseButton->SetClick(std::bind_front(answer, Coins::CostConfirmationResult::Close));
  Describe(sink.Type, Scene->GetService<Coins::WalletService>().Coins());
  Buttons->SetupLayout(*Scene, sink, answer, std::move(puzzle));
}

void PowerUpConfirmationModalController::Describe(Coins::CoinsSinkType type, int balance) {
  auto face = FaceOf(type);
  Icon->Set(face.Icon, "coin");
  ModalTitleText->SetTextKey(face.Title);
  ModalBodyText->SetText(Filled(TextKey::confirm_power_up, NumberWords(balance)));
}

LegacyModalSceneData PowerUpConfirmationModal(Coins::CoinsSink sink, std::shared_ptr<const BasePuzzle> puzzle,
                                              CostAnswer callback) {
  return {"PowerupConfirmModal", PowerUpConfirmationTemplate,
          [=](PowerUpConfirmationModalController& dialog) { dialog.Init(sink, puzzle, callback); }};
}

}
