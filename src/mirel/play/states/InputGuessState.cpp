/*
 * Connects the letter keys to a GuessLine. A key goes through the scene's States to the
 * InputGuessState on top, which edits the line. The line's OnChanged then copies the text into the
 * scene data, from which BindGuessKeys restores it when the scene is built anew.
 */
#include "mirel/play/states/InputGuessState.h"

#include "mirel/play/keyboard/InputController.h"
#include "mirel/play/scene/BasePuzzleScene.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Play {

void InputGuessState::OnPressSpace() {
  if (Line().GuessText().empty()) return;
  Scene().PlaySfx(Audio::KeyboardType);
  Line().SetLetters(" ");
}

void AddSpaceAndEnter(Builder& row, InputController& keys) {
  auto space = row.Pressable("Ghost", {.Height = 58, .Grow = 1, .Spacing = 8, .Stretch = false}, Axis::Horizontal);
  space.Icon("space", 26);
  space.Text("pill", TextKey::secretword_space_button);
  keys.SpaceButton = Clickable("Space", space.Control());
  keys.HyphenIsSpace = true;
  keys.AddEnterButton(row, {.Width = 156, .Height = 58});
}

void BindGuessKeys(BasePuzzleScene& scene, GuessLine& line, KeyboardType type) {
  auto& keys = *scene.InputController;
  keys.Init(scene, type);
  keys.InputLetter.Subscribe(scene, scene.States.Sender(&InputGuessState::InputLetter));
  keys.EraseTile.Subscribe(scene, scene.States.Sender(&InputGuessState::EraseTile));
  // Both buttons must exist by now; AddSpaceAndEnter creates them.
  keys.SpaceButton->SetClick(scene.States.Sender(&InputGuessState::OnPressSpace));
  keys.EnterButton->SetClick(scene.States.Sender(&InputGuessState::OnPressEnter));

  auto onChanged = [&scene, &keys, &line] {
    scene.SceneData().Guess = line.GuessText();
    keys.SpaceButton->SetInteractable(!line.GuessText().empty());
  };
  line.SetLetters(scene.SceneData().Guess);
  line.OnChanged.Subscribe(keys, onChanged);
  // Called once by hand, since the text was restored before the subscription: with an empty Guess
  // the space button starts disabled.
  onChanged();
}

}
