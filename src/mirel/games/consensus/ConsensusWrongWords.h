/*
 * Declares the motion that carries a wrong word to the counter, and the dialog that lists such
 * words.
 */
#pragma once
#include "mirel/widgets/dialogs/BaseLegacyModal.h"
#include "platform/motion/Motion.h"

namespace Mirel::Consensus {

Motion FlyWrongWord(const std::string& word, Node& layer, const Node& board, Node& counter);

class ConsensusWrongWordsModalController : public Dialogs::BaseLegacyModal {
public:
  void Init(const std::vector<std::string>& words, Action onClose);

  /* The template creates this column empty, and Init puts the list into it. */
  Ref<Node> WrongWordsRect;
  Ref<ButtonController> CloseButton;
};

extern const Template<ConsensusWrongWordsModalController> ConsensusWrongWordsModalTemplate;

LegacyModalSceneData ConsensusWrongWordsModal(std::vector<std::string> words, Action onClose);

}
