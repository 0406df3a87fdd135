#pragma once
#include <functional>
#include <span>
#include <string_view>

#include "mirel/Mirel.h"
#include "pelto/ui/Builder.h"

namespace Mirel {

// A piece of the game with sample data, to be looked at by itself.
struct Preview {
  std::string_view Name;
  std::function<void(Builder& page)> Build;
};

// Every screen, dialog and row has a line here. The tests build them all, in every theme.
std::span<const Preview> AllPreviews();

}
