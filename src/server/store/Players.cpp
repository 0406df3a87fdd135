/*
 * Reads all players into memory at the start and answers every search from there. A second index
 * leads from the digest of a token to the player's id. Changes go to the disk first and reach
 * memory only if that worked, so the two agree after a failure.
 */
#include "server/store/Players.h"

#include "pelto/json/NodraConverter.h"
#include "platform/log/Log.h"

namespace Server {

namespace {

std::string FileOf(const Guid& id) { return id.ToString() + ".json"; }

const NodraConverter& Converter() {
  static const NodraConverter converter;
  return converter;
}

}

Players::Players(Files folder) : Folder(std::move(folder)) {
  for (const auto& file : Folder.List("", "*.json").value_or(std::vector<std::string>())) {
    auto text = Folder.ReadText(file);
    // A file that can't be read becomes a JsonError too, so both failures end in the same warning.
    auto player = text ? Converter().ToObject<Player>(*text) : std::unexpected(JsonError{{}, text.error().message()});
    if (player)
      Remember(std::move(*player));
    else
      Unread = true, Log::Warning("The player in {} is left out: {}", file, player.error().ToString());
  }
}

const Player* Players::Find(const Guid& id) const {
  auto found = All.find(id);
  return found == All.end() ? nullptr : &found->second;
}

const Player* Players::WithToken(const Guid& token) const {
  auto owner = Owners.find(DigestOfToken(token));
  return owner == Owners.end() ? nullptr : Find(owner->second);
}

const Player* Players::WithAccount(std::string Wire::LinkedNetworksModel::* network, std::string_view id) const {
  auto linked = [&](const auto& entry) { return entry.second.Linked.*network == id; };
  // Networks that aren't linked have an empty id, so a search for one would find some unrelated
  // player.
  auto found = id.empty() ? All.end() : std::ranges::find_if(All, linked);
  return found == All.end() ? nullptr : &found->second;
}

bool Players::Save(Player player) {
  if (auto written = Folder.WriteText(FileOf(player.Id), Converter().ToJsonString(player)); !written) {
    Log::Error("A player can't be saved: {}", written.error().message());
    return false;
  }
  Remember(std::move(player));
  return true;
}

bool Players::Erase(const Guid& id) {
  if (auto erased = Folder.Delete(FileOf(id)); !erased) {
    Log::Error("A player can't be erased: {}", erased.error().message());
    return false;
  }
  All.erase(id);
  // A player may own several tokens, and the index is keyed by digest, so all of it is searched
  // for the id.
  std::erase_if(Owners, [&](const auto& entry) { return entry.second == id; });
  return true;
}

void Players::Remember(Player player) {
  // Must come before the move below, which empties the player.
  for (const auto& digest : player.TokenDigests) Owners[digest] = player.Id;
  // A known id is assigned in place: pointers from Find stay valid, but show the new data.
  All.insert_or_assign(player.Id, std::move(player));
}

}
