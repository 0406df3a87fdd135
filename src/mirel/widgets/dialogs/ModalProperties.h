#pragma once
#include "mirel/services/Mirel.h"
#include "platform/object/Node.h"

namespace Mirel::Dialogs {

enum class ModalStyleType {
  Unknown,
  Alert,
  Error,
  GameInProgress,
  BigText,
  ErrorRetry,
  AlertConfirmCancel,
  CustomContentFocusedPrompt,
  Warning,
  ItemSelection,
  CustomContentFocused,
  TutorialModal
};

enum class ModalButtonStyle { Unknown, OneButton, TwoButtons };

struct ModalStyle {
  ModalStyleType StyleType = ModalStyleType::Unknown;
  bool EnableCloseButton = false;
  bool EnableTitle = true;
  bool EnableMessage = true;
  bool EnableWarning = false;
  bool EnableWarningIcon = false;
  bool EnableCustomContent = true;
  ModalButtonStyle ButtonConfiguration = ModalButtonStyle::Unknown;  // Unknown doesn't change the buttons
  Vec2 Size;
};

class ModalView : public Component {
public:
  Ref<Node> CloseButton, TitleContainer, MessageContainer, WarningContainer, WarningIconContainer;
  Ref<Node> CustomContentContainer, CustomContentObject;
  Ref<Node> ButtonsContainer, CallToActionButtonView, CancelButtonView, ConfirmButtonView;
};

struct ModalProperties {
  std::vector<ModalStyle> ModalStyles;

  // Shows the areas of the style, and divides the room among them. Does nothing if the list lacks the style.
  void SetStyle(ModalStyleType, ModalView&) const;
};

}
