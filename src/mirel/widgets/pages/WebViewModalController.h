#pragma once
#include "mirel/widgets/dialogs/BaseLegacyModal.h"

namespace Mirel::Pages {

class WebViewController;

// Links to the server's other pages open in the same dialog, and the back key returns to the page before.
class WebViewModalController : public Dialogs::BaseLegacyModal {
public:
  void Init(std::string url);
  void DidShow() override { Load(firstUrl_).Detach(); }

  Ref<WebViewController> WebView;
  Ref<ButtonController> BackButton, CloseButton;

private:
  Task<> Load(std::string url);
  void Follow(const std::string& url);
  void GoBack();

  std::string firstUrl_;
};

extern const Template<WebViewModalController> WebViewModalTemplate;

}

namespace Mirel::Dialogs {

LegacyModalSceneData WebView(std::string url);

}
