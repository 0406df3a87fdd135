#pragma once

#include "pelto/json/ClassDescription.h"
#include "pelto/json/Describe.h"
#include "wire/Wire.h"

// Describes a record that the game and the server exchange. A JSON text must contain all members.
// Only texts and optional members may be null.
//   struct RewardModel {
//     int Coins = 0;
//     std::optional<BadgeModel> Badge;
//   };
//   RECORD(RewardModel, Coins, Badge)
//
// The source file of the subject contains IN_JSON(RewardModel), which compiles the description.
#define RECORD(Type, ...)                        \
  BOOST_DESCRIBE_STRUCT(Type, (), (__VA_ARGS__)) \
  const ClassDescription& InJson(std::type_identity<Type>);

#define RECORD_FROM(Base, Type, ...)                 \
  BOOST_DESCRIBE_STRUCT(Type, (Base), (__VA_ARGS__)) \
  const ClassDescription& InJson(std::type_identity<Type>);

#define TEMPLATE_RECORD(Type, ...)                      \
  BOOST_DESCRIBE_CLASS(Type, (), (__VA_ARGS__), (), ()) \
  friend const ClassDescription& InJson(std::type_identity<Type>);
#define TEMPLATE_RECORD_FROM(Base, Type, ...)               \
  BOOST_DESCRIBE_CLASS(Type, (Base), (__VA_ARGS__), (), ()) \
  friend const ClassDescription& InJson(std::type_identity<Type>);

namespace Wire {

template <class T>
concept Record = Described<T> && requires { InJson(std::type_identity<T>()); };

template <Record T>
class RecordForm final : public JsonForm {
public:
  void Write(const void* record, Json& node, const NodraSettings& settings) const override {
    InJson(std::type_identity<T>()).Write(record, node, settings);
  }
  bool Read(void* record, const Json& node, JsonReading& reading) const override {
    return InJson(std::type_identity<T>()).Read(record, node, reading);
  }
};

}

template <Wire::Record T>
inline constexpr Wire::RecordForm<T> Pelto::FormOf<T>{};
