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

// The areas that a kind of dialog shows.
struct ModalStyle {
  ModalStyleType StyleType = ModalStyleType::Unknown;
  bool EnableCloseButton = false;
  bool EnableTitle = true;
  bool EnableMessage = true;
  bool EnableWarning = false;
  bool EnableWarningIcon = false;
  bool EnableCustomContent = true;
  ModalButtonStyle ButtonConfiguration = ModalButtonStyle::Unknown;  // Unknown leaves the buttons as they are
  Vec2 Size;
};

// A dialog with every area that a style can show: the title at its top, the buttons at its foot, the rest in between.
class ModalView : public Component {
public:
  Ref<Node> CloseButton, TitleContainer, MessageContainer, WarningContainer, WarningIconContainer;
  Ref<Node> CustomContentContainer, CustomContentObject;
  Ref<Node> ButtonsContainer, CallToActionButtonView, CancelButtonView, ConfirmButtonView;
};

struct ModalProperties {
  std::vector<ModalStyle> ModalStyles;

  // Shows the areas of that style, and shares the room among them. A style that isn't listed changes nothing.
  void SetStyle(ModalStyleType, ModalView&) const;
};

}
