/*
 * Declares the bonus word counter, its dialog and the pill list, along with the coin rule they
 * share. A caller passes words and config to PermutoBonusWordsModal and gets scene data back; the
 * template and Init then do the rest.
 */
#pragma once
#include "mirel/games/permuto/PermutoColors.h"
#include "mirel/widgets/dialogs/BaseLegacyModal.h"
#include "mirel/widgets/routes/LegacyModalSceneData.h"

namespace Platform {
class ParticleSystem;
}

namespace Wire {
struct PermutoConfigModel;
}

namespace Mirel::Permuto {

class PermutoBonusWordsController : public ButtonController {
public:
  static PermutoBonusWordsController& On(Builder face);

  /* Sets the number without any animation, unlike CountNewWord. */
  void Init(std::size_t found, const PermutoColors&);
  void CountNewWord(std::size_t found);

private:
  Ref<DsImage> star_;
  Ref<TextController> count_;
  Ref<ParticleSystem> particles_;
};

class PermutoBonusWordsModalController : public Dialogs::BaseLegacyModal {
public:
  void Init(const std::vector<WordDictionaryWord>&, const Wire::PermutoConfigModel&, Action onClose);

  /* The template fills these references before Init runs. */
  Ref<TextController> BonusWordsDescription, CurrentReward;
  Ref<Node> BonusWordsRect;
  Ref<ButtonController> CloseButton;

private:
  /* Closes through the button, so that onClose runs just as after a click. The argument has no
     influence. */
  void CloseModal(bool) override { CloseButton->ForceClick(); }
};

extern const Template<PermutoBonusWordsModalController> PermutoBonusWordsModalTemplate;
LegacyModalSceneData PermutoBonusWordsModal(std::vector<WordDictionaryWord>, Wire::PermutoConfigModel, Action onClose);

struct PermutoWordFound {
  std::string Word;
  /* Puts a sparkle in front of the word. */
  bool IsBonus = false;
};
void AddWordsFound(Builder& column, const std::vector<PermutoWordFound>&);

int CoinsFor(std::size_t bonusWords, const Wire::PermutoConfigModel&);

}
