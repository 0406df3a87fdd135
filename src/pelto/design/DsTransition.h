#pragma once
#include <functional>
#include <string>
#include <vector>

#include "pelto/Pelto.h"
#include "platform/object/Ref.h"
#include "platform/ui/Selectable.h"

namespace Platform {
class Node;
}

namespace Pelto {

// A change to one thing, wherever it stands: `{label, [](DsText& it) { it.SetTextPreset("strong"); }}`. What has named
// looks of its own is told one of them: `{changer, "Open"}`. Whatever is gone by then is left out.
class TransitionDsComponent {
public:
  template <class T, std::invocable<T&> Change>
  TransitionDsComponent(T& thing, Change change)
      : Apply([thing = Ref(thing), change] {
          if (thing) change(*thing);
        }) {}
  template <class T>
    requires requires(T& thing) { thing.ChangeTo(std::string_view()); }
  TransitionDsComponent(T& thing, std::string look)
      : TransitionDsComponent(thing, [look = std::move(look)](T& it) { it.ChangeTo(look); }) {}

  std::function<void()> Apply;
};

// The looks of a control in one state. What is empty stays as it is.
struct TransitionStateConfig {
  SelectionState State;
  std::string Solid;                                             // its box
  std::string Ink;                                               // the colour of all on it that has none of its own
  std::string Layout;                                            // of the changer that stands on it
  std::vector<TransitionDsComponent> TransitionDsComponentList;  // and what changes with it elsewhere
};

// One of the looks that a control can have. Its first state stands in for those that are missing.
struct DsTransitionConfig {
  std::string PresetName;
  std::vector<TransitionStateConfig> States;
};

struct DsTransitionUtil {
  // False when the preset has no looks for the state.
  static bool UpdateByPreset(Node& face, const DsTransitionConfig&, SelectionState);
};

}
