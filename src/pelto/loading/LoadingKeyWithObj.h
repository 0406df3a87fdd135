#pragma once
#include "pelto/Pelto.h"
#include "platform/object/Ref.h"

namespace Pelto {

// Shows that a single thing is loading, such as a card or a picture, without covering the screen.
class ILoadingObj {
public:
  virtual void Show() = 0;
  virtual void Hide() = 0;

protected:
  ~ILoadingObj() = default;
};

template <std::derived_from<ILoadingObj> T>
class LoadingKeyWithObj {
public:
  explicit LoadingKeyWithObj(T& loadingObj) : LoadingObj(loadingObj) { LoadingObj->Show(); }
  void Hide() const { LoadingObj->Hide(); }

  const Ref<T> LoadingObj;
};

}
