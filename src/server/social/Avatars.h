#pragma once
#include <span>

#include "server/api/Call.h"
#include "wire/Social.h"

namespace Server {

struct Avatar {
  static std::span<const Avatar> All();  // the free avatars first
  static const Avatar* WithId(const Guid&);
  static const Avatar& ForNewcomer(std::string_view name);  // returns one of the free avatars
  static Wire::ImageModel Picture(const Call&, int number);

  Guid Id() const;
  std::string Identifier() const;

  int Number = 0;
  int Price = 0;
};

}
