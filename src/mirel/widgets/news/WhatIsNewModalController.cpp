/*
 * Fills a dialog with one card for each news message and opens the page that a card leads to. Init
 * builds the cards, and DidShow looks for their pictures and loads them, so it finds only what
 * Init has already created. A card's action goes through Follow, which reports it to analytics
 * before it shows the page.
 */
#include "mirel/widgets/news/WhatIsNewModalController.h"

#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/widgets/images/LazyImageController.h"
#include "mirel/widgets/news/WhatIsNewCardController.h"
#include "mirel/widgets/pages/Pages.h"

namespace Mirel::News {

void WhatIsNewModalController::Init(const std::vector<Wire::NewsMessageModel>& news) {
  CloseButton->SetClick([this] { Close(); });
  List->SetActive(!news.empty());
  NoNews->SetActive(news.empty());
  // Each callback keeps its own copy of the message, so it doesn't depend on the caller's vector
  // after Init.
  for (const auto& item : news)
    WhatIsNewCardTemplate.Under(*CardsParent).Init(item, [this, item](const std::string& url) { Follow(item, url); });
}

void WhatIsNewModalController::DidShow() {
  auto& loader = Owner().Add<Images::LazyImageLoader>();
  for (auto* image : CardsParent->FindAllBelow<Images::LazyImageController>()) loader.LoadImage(*image);
}

void WhatIsNewModalController::Follow(const Wire::NewsMessageModel& item, const std::string& url) {
  Scene->GetService<Analytics::MirelAnalyticsService>().whatsnew_card_clicked(item.Title, item.Category,
                                                                              item.Identificador);
  Pages::Show(Scene->GetApplication(), url);
}

}

namespace Mirel::Dialogs {

LegacyModalSceneData WhatIsNewModal(std::vector<Wire::NewsMessageModel> news) {
  auto setUp = [news = std::move(news)](News::WhatIsNewModalController& dialog) { dialog.Init(news); };
  return {"WhatIsNewModal", News::WhatIsNewModalTemplate, setUp};
}

}
