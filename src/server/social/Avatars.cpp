/*
 * Holds the fixed catalogue of avatars and derives their ids and picture addresses from their
 * numbers.
 */
#include "server/social/Avatars.h"

#include "platform/text/Text.h"
#include "server/content/Pages.h"

namespace Server {

namespace {

constexpr Avatar Catalogue[] = {{1, 0},   {2, 0},   {3, 0},   {4, 0},    {5, 200},  {6, 200},
                                {7, 200}, {8, 200}, {9, 500}, {10, 500}, {11, 500}, {12, 1000}};

}

std::span<const Avatar> Avatar::All() { return Catalogue; }

const Avatar* Avatar::WithId(const Guid& id) {
  auto found = std::ranges::find(Catalogue, id, &Avatar::Id);
  return found == std::end(Catalogue) ? nullptr : found;
}

const Avatar& Avatar::ForNewcomer(std::string_view name) {
  // Counts four free avatars, so the index runs from 0 to 3. This works because the free ones lead
  // the catalogue; a paid one placed among them could be given away.
  auto free = std::size_t(std::ranges::count(Catalogue, 0, &Avatar::Price));
  return Catalogue[std::uint32_t(StableHash(name)) % free];
}

Wire::ImageModel Avatar::Picture(const Call& call, int number) {
  return {fmt::format("{}/pages/avatar-{}.svg", call.Pages.Host, number)};
}

Guid Avatar::Id() const { return Guid::FromName(Guid::One, Identifier()); }

std::string Avatar::Identifier() const { return fmt::format("avatar-{}", Number); }

}
