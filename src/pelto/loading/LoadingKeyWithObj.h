#pragma once
#include "pelto/Pelto.h"
#include "platform/object/Ref.h"

namespace Pelto {

// A sign of its own that something loads: in a card, in a picture.
class ILoadingObj {
public:
  virtual void Show() = 0;
  virtual void Hide() = 0;

protected:
  ~ILoadingObj() = default;
};

// Shows such a sign until Hide.
template <std::derived_from<ILoadingObj> T>
class LoadingKeyWithObj {
public:
  explicit LoadingKeyWithObj(T& loadingObj) : LoadingObj(loadingObj) { LoadingObj->Show(); }
  void Hide() const { LoadingObj->Hide(); }

  const Ref<T> LoadingObj;
};

}
