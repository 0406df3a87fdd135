#pragma once
#include "mirel/widgets/dialogs/BaseLegacyModal.h"
#include "platform/motion/Motion.h"

// Shows guesses that match no answer.
namespace Mirel::Consensus {

// A chip with the word appears in the middle of `board` and flies to `counter`. The counter then grows for a moment.
Motion FlyWrongWord(const std::string& word, Node& layer, const Node& board, Node& counter);

class ConsensusWrongWordsModalController : public Dialogs::BaseLegacyModal {
public:
  void Init(const std::vector<std::string>& words, Action onClose);

  Ref<Node> WrongWordsRect;
  Ref<ButtonController> CloseButton;
};

extern const Template<ConsensusWrongWordsModalController> ConsensusWrongWordsModalTemplate;

LegacyModalSceneData ConsensusWrongWordsModal(std::vector<std::string> words, Action onClose);

}
