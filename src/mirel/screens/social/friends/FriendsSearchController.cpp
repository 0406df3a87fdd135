/*
 * Searches for players while the text is being typed, without a request for each letter.
 * TryDoSearch just stores the text and starts SearchLoop if it isn't running; the loop decides
 * when to call DoSearch and ends when the text has settled. Hide clears the texts and results, and
 * a loop that is still waiting then stops at its next check.
 */
#include "mirel/screens/social/friends/FriendsSearchController.h"

#include "mirel/services/social/FriendsService.h"
#include "mirel/widgets/loading/ShowLoading.h"
#include "mirel/widgets/scene/IGenericSceneManager.h"
#include "platform/frame/Wait.h"
#include "platform/text/Utf.h"

namespace Mirel::Social {

namespace {

std::string_view Trimmed(std::string_view text) {
  while (text.starts_with(' ')) text.remove_prefix(1);
  while (text.ends_with(' ')) text.remove_suffix(1);
  return text;
}

}

void FriendsSearchController::Init(IGenericSceneManager& screen, RowActions actions) {
  screen_ = screen;
  Results->Init(std::move(actions));
}

void FriendsSearchController::Show() { Owner().SetActive(true); }

void FriendsSearchController::Hide() {
  typed_ = previous_ = "";
  ForgetResults();
  NotEnoughCharacters->SetActive(false);
  Owner().SetActive(false);
}

void FriendsSearchController::ForgetResults() {
  searched_ = "";
  Results->Show({});
  PlayerNotFoundMessage->SetActive(false);
}

void FriendsSearchController::TryDoSearch(std::string_view text) {
  if (!Owner().IsActive()) return;
  typed_ = Trimmed(text);
  if (loop_.Done()) loop_ = SearchLoop();
}

Task<> FriendsSearchController::SearchLoop() {
  while (true) {
    co_await Seconds(1);
    if (Gone() || !Owner().IsActive()) co_return;
    // Counts code points and not bytes, so a single accented letter of two bytes is still too
    // short.
    bool isShort = std::ssize(ToCodePoints(typed_)) < FewestCharacters;
    NotEnoughCharacters->SetActive(isShort);
    if (isShort) ForgetResults();

    // If a new text is typed just after one check, the next check stores it in previous_ and the
    // one after that finds it unchanged and searches.
    bool hasSettled = std::exchange(previous_, typed_) == typed_;
    if (hasSettled && !isShort && typed_ != searched_) co_await DoSearch(typed_);
    // The text may have changed during the search. Then the loop goes on, since TryDoSearch starts
    // no second one.
    if (hasSettled && typed_ == previous_) co_return;
  }
}

// The text is taken by value because typed_ can change during the request.
Task<> FriendsSearchController::DoSearch(std::string text) {
  ForgetResults();
  auto& friends = screen_->GetService<FriendsService>();
  auto search = [&] { return friends.ProfileSearch(text, MostResults); };
  auto found = co_await Loading::ShowLoading(screen_->GetApplication(), search, /*canCancel=*/true);
  // After a failure searched_ stays empty, so the same text can be searched again.
  if (found.Fail() || Gone() || !Owner().IsActive()) co_return;
  searched_ = text;
  ShowResults(found.Data);
}

void FriendsSearchController::ShowResults(ProfileList profiles) {
  PlayerNotFoundMessage->SetActive(profiles.empty());
  Results->Show(std::move(profiles));
}

}
