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

// A stored change to one component: `{label, [](DsText& it) { it.SetTextPreset("strong"); }}` or `{changer, "Open"}`.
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

// The look of a control in one state. An empty text changes nothing.
struct TransitionStateConfig {
  SelectionState State;
  std::string Solid;   // the preset of the face's box
  std::string Ink;     // the colour of texts and icons without a colour of their own
  std::string Layout;  // the layout of the face's DsLayoutChanger
  std::vector<TransitionDsComponent> TransitionDsComponentList;  // further changes
};

// One of the presets of a control. If it has no look for a state, the look of its first state is used.
struct DsTransitionConfig {
  std::string PresetName;
  std::vector<TransitionStateConfig> States;
};

struct DsTransitionUtil {
  // Returns false if the preset has no look for the state.
  static bool UpdateByPreset(Node& face, const DsTransitionConfig&, SelectionState);
};

}
