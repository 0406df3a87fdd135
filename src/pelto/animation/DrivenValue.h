#pragma once
#include "pelto/animation/DataType.h"

namespace Pelto {

class AnyDrivenValue {
public:
  virtual ~AnyDrivenValue() = default;
  virtual void Reset() = 0;  // back to rest
};

// A value in the hands of an animator. Whatever others make of it in the meantime, a new layout for one, is where it
// rests from then on.
template <class V>
class DrivenValue final : public AnyDrivenValue {
public:
  explicit DrivenValue(ValueAccess<V> access);

  Object* Owner() const { return Access.Of.Get(); }

  // How far it is from its rest, and where that puts it.
  V Amount(Relation);
  void Put(const V& amount, Relation);
  void Reset() override { Put(Rest(), Relation::AsItStands); }

private:
  const V& Rest();

  ValueAccess<V> Access;
  V Resting{}, Left{};
};

// All that one animator has moved so far.
class DrivenValues {
public:
  // Nothing where the thing has no such value.
  template <class V>
  std::shared_ptr<DrivenValue<V>> Find(const Property<V>&, Node&);
  void Reset();

private:
  struct Known {
    std::string_view Name;
    const void* Access;  // a material may have a value of the same name
    Ref<Node> Of;
    std::shared_ptr<AnyDrivenValue> Value;
  };
  std::vector<Known> All;
};

template <class V>
std::shared_ptr<DrivenValue<V>> DrivenValues::Find(const Property<V>& property, Node& node) {
  auto* way = reinterpret_cast<const void*>(property.On);
  for (auto& known : All)
    if (known.Name == property.Name && known.Access == way && known.Of == &node)
      return std::static_pointer_cast<DrivenValue<V>>(known.Value);

  auto access = property.On(node, property.Name);
  if (!access.Of) return nullptr;
  auto value = std::make_shared<DrivenValue<V>>(std::move(access));
  All.push_back({property.Name, way, node, value});
  return value;
}

}
