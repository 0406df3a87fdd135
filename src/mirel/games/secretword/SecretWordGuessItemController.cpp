/*
 * Builds one row of the guess list and animates its arrival. Add makes the row with a content node
 * inside it, and Show empties that node and rebuilds it from the guess: the dots first, then the
 * face with its disc, word and distance. Widths, colours and counts come from the table entry that
 * LookOf picks. For an animated insertion PrepareOpenLayout comes first, then OpenLayoutSpace,
 * then BounceElement. The height belongs to the row and the visibility to the content, so room can
 * open while nothing is drawn yet.
 */
#include "mirel/games/secretword/SecretWordGuessItemController.h"

#include "mirel/play/keyboard/GuessLine.h"
#include "pelto/ui/TextController.h"
#include "platform/layout/LayoutElement.h"
#include "platform/motion/Animate.h"

namespace Mirel::SecretWord {

namespace {

using Wire::DistanceStatus;

struct Look {
  float Width;  // as a part of the list's width
  std::string_view Solid, Disc, Sign, Ink;
  int Flames, Dots;
};

// The status number is the index into the table, so the entries must stay in the order of the
// enum. The clamp keeps an unexpected number inside the table: 7 would read the last entry, -1 the
// first.
const Look& LookOf(DistanceStatus band) {
  static constexpr Look looks[] = {
      {0.96f, "guess-secret", "on-brand", "secretword-deep", "on-brand", 0, 0},  // Unknown
      {0.66f, "guess-far", "secretword-board", "soft", "ink", 1, 6},             // Far
      {0.76f, "guess-on-the-way", "card", "secretword-text", "ink", 2, 4},       // OnTheWay
      {0.86f, "guess-near", "secretword", "on-brand", "ink", 3, 0},              // Near
      {0.96f, "guess-correct", "on-brand", "ok", "on-brand", 0, 0},              // Correct
  };
  return looks[std::clamp(int(band), 0, int(std::size(looks)) - 1)];
}

// The status is tested before the sign, because an arrow has no meaning for the secret word's own
// row or for a hit. A negative distance means that the secret word comes later in the list, hence
// the arrow down.
std::string_view SignOf(const Wire::SecretWordAttempt& guess) {
  if (guess.DistanceStatus == DistanceStatus::Unknown) return "secretword-plain";
  if (guess.DistanceStatus == DistanceStatus::Correct) return "check";
  return guess.Distance < 0 ? "arrow-down" : "arrow-up";
}

void AddDots(Builder& content, const Look& look) {
  for (int dot = 0; dot < look.Dots; dot++) {
    // Dots stand in pairs outside the face. For a width of 0.66 the first pair is 0.33 + 0.022 =
    // 0.352 from the middle, at 0.148 and 0.852.
    float fromMiddle = look.Width / 2 + 0.022f * float(dot + 1);
    for (float x : {0.5f - fromMiddle, 0.5f + fromMiddle})
      content.Pinned("Dot", Anchors::At(x, 0.5f), {5, 5}).Boxed("dot", "secretword-mid");
  }
}

Builder AddFace(Builder& content, const Look& look) {
  auto face = content.Filling("Face").Boxed(look.Solid);
  face.Here.Place.SetAnchors({{0.5f - look.Width / 2, 0.5f}, {0.5f + look.Width / 2, 0.5f}});
  face.Here.Place.SetSizeDelta({0, 60});
  face.Add<Row>(Row::Options{.Spacing = 11, .Padding = {.Left = 10, .Right = 21}, .ChildAlignment = Align::Center});
  return face;
}

void AddWord(Builder& face, const Wire::SecretWordAttempt& guess, const Look& look) {
  bool secret = guess.DistanceStatus == DistanceStatus::Unknown;
  auto word = Play::Capitalized(guess.Word) + (secret && !guess.Word.empty() ? "…" : "");
  Writing how{.Color = std::string(secret ? "secretword-revealed" : look.Ink), .Height = 44, .Grow = 1};
  face.PlayerText(guess.Distance == 0 ? "guess-secret" : "guess", word, how).Owner().Name = "Word";
}

void AddDistance(Builder& face, const Wire::SecretWordAttempt& guess, const Look& look) {
  auto flames = face.Row({.Spacing = -2, .Stretch = false});
  for (int flame = 0; flame < look.Flames; flame++)
    flames.Icon("flame-plain", 22, look.Flames == 1 ? "soft" : "secretword-text");

  // The sign is dropped, since the arrow on the disc already tells the direction.
  auto number = guess.DistanceStatus == DistanceStatus::Unknown ? "?" : std::to_string(std::abs(guess.Distance));
  Writing how{
      .Color = std::string(look.Ink), .Align = HorizontalAlignment::Right, .Width = number.size() > 2 ? 48.f : 34.f};
  face.Text(guess.Distance == 0 ? "guess-secret" : "guess", number, how).Owner().Name = "Distance";
}

}

SecretWordGuessItemController& SecretWordGuessItemController::Add(Builder& column,
                                                                  const Wire::SecretWordAttempt& guess) {
  auto row = column.Child(guess.Distance == 0 ? "Secret" : "GuessItem", {.Height = Height});
  auto& item = row.Add<SecretWordGuessItemController>();
  item.content_ = row.Filling("Content").Here;
  item.Show(guess);
  return item;
}

void SecretWordGuessItemController::Show(const Wire::SecretWordAttempt& guess) {
  distance_ = guess.Distance;
  // Without this a second Show would draw the new guess over the old one.
  content_->DestroyChildren();
  Builder content(*content_);
  auto& look = LookOf(guess.DistanceStatus);
  AddDots(content, look);
  auto face = AddFace(content, look);
  face.Child("Disc", {.Width = 41, .Height = 41}).Boxed("dot", look.Disc).Icon(SignOf(guess), 26, look.Sign);
  AddWord(face, guess, look);
  AddDistance(face, guess, look);
}

void SecretWordGuessItemController::PrepareOpenLayout() {
  content_->SetActive(false);
  SetHeight(0);
}

Motion SecretWordGuessItemController::OpenLayoutSpace() {
  return Animate(*this).Between(0.f, Height, 0.2f, [this](float height) { SetHeight(height); });
}

void SecretWordGuessItemController::BounceElement() {
  // The content was hidden by PrepareOpenLayout. It starts slightly too large, and OutBack
  // overshoots the target, so the row dips just below its full size before it settles.
  content_->SetActive(true);
  content_->Place.SetScale(1.025f);
  Animate(content_).Scale(1, 0.2f).With(Ease::OutBack);
}

void SecretWordGuessItemController::SetHeight(float height) {
  // Equal minimum and preferred heights without flexibility keep the column from squeezing or
  // stretching the row.
  Find<LayoutElement>()->Set({.MinHeight = height, .PreferredHeight = height, .FlexibleHeight = 0});
}

Builder AddListPanel(Builder& column) { return column.Panel("guess-list", {.Padding = Margins::Of(0, 10)}); }

}
