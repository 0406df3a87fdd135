#pragma once
#include "mirel/widgets/dialogs/BaseLegacyModal.h"

namespace Mirel::Pages {

class WebViewController;

// A page of our server in a dialog. Links to our other pages open in it, and the back key walks back through them.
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
