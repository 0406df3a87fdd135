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

// A stored change to one component: `{label, [](DsText& it) { it.SetTextPreset("strong"); }}`. A component with
// ChangeTo takes a name instead: `{changer, "Open"}`. A destroyed component is skipped.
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
  std::string Ink;                                               // for texts and icons without a colour
  std::string Layout;                                            // of the changer on its face
  std::vector<TransitionDsComponent> TransitionDsComponentList;  // further changes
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
