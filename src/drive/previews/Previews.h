#pragma once
#include <functional>
#include <span>
#include <string>

#include "drive/Drive.h"
#include "mirel/widgets/routes/LegacyModalSceneData.h"
#include "pelto/ui/Template.h"

namespace Drive {

struct Preview {
  std::string Name;
  std::function<void(Builder& page)> Build;
};

// Registers the previews of one subject when the program starts. Each file in this folder has one of these:
//   const RegisterPreviews Registered{{"launch", AddLaunch}, {"consent", AddConsent}};
struct RegisterPreviews {
  RegisterPreviews(std::initializer_list<Preview>);
};

// The tests build all previews, in every theme.
std::span<const Preview> AllPreviews();

// Adds a sample screen, which lies behind dialogs and alerts.
void AddBackdrop(Builder& page);

Builder AddScrim(Builder& page);

// The caller fills the dialog in.
template <class T>
T& AddDialog(Builder& page, const Template<T>& dialog) {
  return AddScrim(page).Add(dialog);
}

void AddDialog(Builder& page, const LegacyModalSceneData&);

// Adds something that has its own canvas above the sample screen.
template <class T>
T& AddAbove(Builder& page, const Template<T>& part) {
  AddBackdrop(page);
  return part.Under(*page.Here.Parent()->Parent());
}

}
