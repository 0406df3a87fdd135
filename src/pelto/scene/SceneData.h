#pragma once
#include <concepts>
#include <memory>
#include <string>
#include <vector>

#include "pelto/Pelto.h"

namespace Pelto {

// The arguments stay on the stack while the screen is unloaded, so a screen stores here what it must restore later.
class ISceneData {
public:
  virtual ~ISceneData() = default;
  virtual std::string SceneName() const = 0;
};

class ISceneDataResult {
public:
  virtual ~ISceneDataResult() = default;
};

template <class TScene>
class IOverlaySceneData : public ISceneData {
public:
  using Scene = TScene;
};

// A shared pointer that can also be made from a value of a derived class: `Push(SettingsSceneData())`.
template <class T>
class Shared : public std::shared_ptr<T> {
public:
  Shared() = default;
  Shared(std::nullptr_t) {}
  template <std::derived_from<T> U>
  Shared(std::shared_ptr<U> held) : std::shared_ptr<T>(std::move(held)) {}
  template <std::derived_from<T> U>
  Shared(U value) : std::shared_ptr<T>(std::make_shared<U>(std::move(value))) {}
};

// Screens in a stack. The last one is shown.
using SceneDataStack = std::vector<Shared<ISceneData>>;

}
