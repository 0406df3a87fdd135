/*
 * Builds the nodes of the friends page and stores them in the page's Parts and in the search
 * controller. The search field stays on top; below it the column holds both the search results and
 * the idle part, of which the page shows one at a time. The page starts idle, so the results, the
 * button that ends a search, the suggestions and the messages are inactive at first.
 */
#include "mirel/screens/social/Looks.h"
#include "mirel/screens/social/friends/FriendsSearchController.h"
#include "mirel/screens/social/friends/FriendsTabPageController.h"
#include "mirel/widgets/controls/KeyedButton.h"
#include "pelto/design/DsImage.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"
#include "platform/ui/TextField.h"

namespace Mirel::Social {

namespace {

void AddSearchField(Builder& column, FriendsTabPageController& page) {
  auto row = column.Row({.Spacing = CardGap, .Stretch = false});
  auto& field = row.Field(TextKey::friends_search_ID, {.Grow = 1});
  field.Owner().Name = "SearchField";
  field.CharacterLimit = 24;
  // The glass is placed inside the field, at the middle of its right edge and 18 inwards from it.
  Builder(field.Owner())
      .Pinned("Glass", Anchors::At(1, 0.5f), {27, 27}, {-18, 0})
      .Add<DsImage>("find")
      .SetColor("soft");
  page.Parts.SearchInputField = field;
  // The Escape key does the same as a click on this button.
  page.Parts.EndSearchButton = Clickable("EndSearch", row.Round("close"), {Key::Escape});
  page.Parts.EndSearchButton->SetActive(false);
}

// Both messages keep their fixed text and are only switched on and off by the search controller.
Node& AddHiddenMessage(Builder& column, TextKey text) {
  auto& message = column.Text("body", text, {.Height = 70}).Owner();
  message.SetActive(false);
  return message;
}

FriendsSearchController& AddSearchResults(Builder& ui) {
  auto column = ui.Column({.Grow = 1}).Named("Results");
  auto& search = column.Add<FriendsSearchController>();
  search.NotEnoughCharacters = AddHiddenMessage(column, TextKey::friends_search_invalid);
  search.PlayerNotFoundMessage = AddHiddenMessage(column, TextKey::friends_search_not_found);
  search.Results = FollowerListController::Add(column);
  // The controller sits on this node and takes its active state as the sign that a search is open,
  // so it has to start inactive.
  column.Here.SetActive(false);
  return search;
}

void AddInviteCard(Builder& column, FriendsTabPageController& page) {
  auto card = column.Row({.Spacing = 14, .Padding = Margins::Of(17, 16), .Stretch = false}).Boxed("card-wash");
  AddThreeFaces(card, 92);
  auto words = card.Column({.Grow = 1, .Members = Align::Left});
  words.Text("strong", TextKey::friends_card_invite_friends_title);
  // Left empty here, because the text contains the number of coins, which ShowInviteReward fills
  // in.
  page.Parts.InviteText = words.Text("small", "");
  auto invite = SmallButton(card, "Primary", "share", TextKey::friends_card_invite_friends_button, 52);
  page.Parts.InviteButton = Clickable("Invite", invite.Control());
}

void AddSuggestions(Builder& column, FriendsTabPageController& page) {
  auto section = column.Column({.Spacing = 8}).Named("Suggestions");
  page.Parts.Suggestions = section.Here;
  auto close = AddHeading(section, TextKey::friends_suggestions)
                   .Pressable("Clear", {.Width = 44, .Height = 40, .Stretch = false});
  close.Icon("close", 24, "soft");
  page.Parts.CloseSuggestionsButton = Clickable("Close", close.Control());
  // The rows have a column of their own, because ShowSuggestions destroys all its children. The
  // heading and its close button must stay outside it.
  page.Parts.SuggestionRows = section.Column({.Spacing = CardGap}).Here;
  // Shown once suggestions have arrived, so no heading stands above an empty list.
  section.Here.SetActive(false);
}

}

const Template<FriendsTabPageController> FriendsTabPageTemplate = [](Builder& ui) -> FriendsTabPageController& {
  auto column = PageColumn(ui, "FriendsPage");
  auto& page = column.Add<FriendsTabPageController>();
  AddSearchField(column, page);
  page.Parts.Search = AddSearchResults(column);

  auto idle = column.Scrolling({.Grow = 1, .Spacing = CardGap, .Padding = {.Bottom = CardGap}});
  // Idle is the node around the scrolling content. Hiding just the content would leave its area in
  // the column, where the results need the room.
  page.Parts.Idle = *idle.Here.Parent();
  AddInviteCard(idle, page);
  AddSuggestions(idle, page);
  page.Parts.EmptyNote = AddEmptyNote(idle, TextKey::friends_onboarding_title, TextKey::friends_onboarding_text_1).Here;
  // Stays hidden until the first answer, as only then is it known whether there is anyone to
  // suggest.
  page.Parts.EmptyNote->SetActive(false);
  return page;
};

}
