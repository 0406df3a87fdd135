#pragma once
#include "pelto/animation/DataType.h"

namespace Pelto {

class AnyDrivenValue {
public:
  virtual ~AnyDrivenValue() = default;
  virtual void Reset() = 0;  // restores the resting value
};

// A property that an animator moves. If other code changes it, a layout for example, that becomes its resting value.
template <class V>
class DrivenValue final : public AnyDrivenValue {
public:
  explicit DrivenValue(ValueAccess<V> access);

  Object* Owner() const { return access_.Owner.Get(); }

  V Amount(Relation);
  void Put(const V& amount, Relation);
  void Reset() override { Put(Rest(), Relation::Absolute); }

private:
  const V& Rest();

  ValueAccess<V> access_;
  V rest_{}, lastWritten_{};
};

class DrivenValues {
public:
  // Null if the node lacks the property.
  template <class V>
  std::shared_ptr<DrivenValue<V>> Find(const Property<V>&, Node&);
  void Reset();

private:
  struct Entry {
    std::string_view Name;
    const void* Accessor;  // tells apart properties of the same name, such as a material's
    Ref<Node> Owner;
    std::shared_ptr<AnyDrivenValue> Value;
  };
  std::vector<Entry> entries_;
};

template <class V>
std::shared_ptr<DrivenValue<V>> DrivenValues::Find(const Property<V>& property, Node& node) {
  auto* accessor = reinterpret_cast<const void*>(property.Access);
  for (auto& entry : entries_)
    if (entry.Name == property.Name && entry.Accessor == accessor && entry.Owner == &node)
      return std::static_pointer_cast<DrivenValue<V>>(entry.Value);

  auto access = property.Access(node, property.Name);
  if (!access.Owner) return nullptr;
  auto value = std::make_shared<DrivenValue<V>>(std::move(access));
  entries_.push_back({property.Name, accessor, node, value});
  return value;
}

}
