#pragma once
#include <concepts>
#include <memory>
#include <string>
#include <vector>

#include "pelto/Pelto.h"

namespace Pelto {

// What a screen is opened with. It lives as long as its screen can come back, so what that has to remember goes here.
class ISceneData {
public:
  virtual ~ISceneData() = default;
  virtual std::string SceneName() const = 0;
};

// What a closed screen hands to the one behind it.
class ISceneDataResult {
public:
  virtual ~ISceneDataResult() = default;
};

// For overlays: names the class that opening it gives back.
template <class TScene>
class IOverlaySceneData : public ISceneData {
public:
  using Scene = TScene;
};

// Any kind of T, held by all who need it. Made from the thing itself: `Push(SettingsSceneData())`.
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

// Screens on top of each other. The last one is the one to be seen.
using SceneDataStack = std::vector<Shared<ISceneData>>;

}
