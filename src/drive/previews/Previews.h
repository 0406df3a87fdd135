#pragma once
#include <functional>
#include <span>
#include <string>

#include "drive/Drive.h"
#include "mirel/widgets/routes/LegacyModalSceneData.h"
#include "pelto/ui/Template.h"

namespace Drive {

// A piece of the game with sample data, to be looked at by itself.
struct Preview {
  std::string Name;
  std::function<void(Builder& page)> Build;
};

// Announces the previews of one subject when the program starts. Each file in this folder has one:
//
//   const RegisterPreviews Registered{{"launch", AddLaunch}, {"consent", AddConsent}};
struct RegisterPreviews {
  RegisterPreviews(std::initializer_list<Preview>);
};

// Ordered by name. The tests build them all, in every theme.
std::span<const Preview> AllPreviews();

// A sample screen for dialogs and alerts to lie on.
void AddBackdrop(Builder& page);

// The sample screen under a scrim, on which a dialog can be built.
Builder AddScrim(Builder& page);

// A dialog above a sample screen, to be filled by the caller.
template <class T>
T& AddDialog(Builder& page, const Template<T>& dialog) {
  return AddScrim(page).Add(dialog);
}

// The dialog as a screen opens it.
void AddDialog(Builder& page, const LegacyModalSceneData&);

// Builds what has a canvas of its own above a sample screen.
template <class T>
T& AddAbove(Builder& page, const Template<T>& part) {
  AddBackdrop(page);
  return part.Under(*page.Here.Parent()->Parent());
}

}
