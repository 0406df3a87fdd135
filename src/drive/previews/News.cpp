/*
 * Shows the news dialog, filled and empty, and a web page inside a dialog. The news comes from a
 * small factory, and the page from HTML held in the code, so neither preview has to fetch its
 * text.
 */
#include "drive/previews/Previews.h"
#include "mirel/widgets/news/WhatIsNewModalController.h"
#include "mirel/widgets/pages/WebViewController.h"
#include "mirel/widgets/pages/WebViewModalController.h"

namespace Drive {

namespace {

using Wire::NewsTag;

// The "url" entry is present even when no address is given; it is then an empty string. Two of the
// four sample items are like that.
Wire::NewsMessageModel Item(NewsTag tag, std::string title, std::string url = "") {
  return {.Category = tag,
          .Image = {"picture.svg"},
          .Title = std::move(title),
          .Action = Wire::NewsActionType::ExternalUrl,
          .ActionParameters = Wire::TextMap{{"url", url}}};
}

void AddNews(Builder& page) {
  AddDialog(page, News::WhatIsNewModalTemplate)
      .Init({Item(NewsTag::Events, "Lantern Night: a code, a week and a badge for your collection", "lantern.html"),
             Item(NewsTag::TechnicalIssues, "A clue of Monday was wrong"),
             Item(NewsTag::Updates, "Free coins, five times a day"),
             Item(NewsTag::Community, "Puzzles are better in company", "players.html")});
}

void AddWebPage(Builder& page) {
  // The paragraphs and list items have no end tags, which HTML allows, and one item holds a nested
  // list. Keep this when editing, as it makes the reader work out where elements end.
  constexpr auto Html = R"(<h1>A day in Mirel</h1>
    <p>Every midnight brings <b>new puzzles</b>. The <a href="faq.html">questions and answers</a> say <i>more</i>.
    <h2>Three steps</h2>
    <ol><li>Finish a puzzle of the day to keep your flame burning, and to make it stronger.
        <li>Reach the goal. It brings:<ul><li>coins<li>experience</ul>
        <li>Come back tomorrow.</ol>)";
  auto& dialog = AddDialog(page, Pages::WebViewModalTemplate);
  dialog.WebView->Show(Pages::WebPage::Read(Html, "http://mirel.example/"));
  dialog.BackButton->SetActive(true);
}

const RegisterPreviews Registered{
    {"news", AddNews},
    {"news-empty", [](Builder& page) { AddDialog(page, News::WhatIsNewModalTemplate).Init({}); }},
    {"web-page", AddWebPage},
};

}

}
