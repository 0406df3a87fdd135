/*
 * Passes table statements on to the database and finds handlers by path; a path without a handler
 * gives a null pointer.
 */
#include "server/api/Registry.h"

#include "server/store/Database.h"

namespace Server {

void Registry::AddTables(std::string_view statements) { database_.AddTables(statements); }
void Registry::ChangeTables(int version, std::string_view statements) { database_.ChangeTables(version, statements); }

const Registry::Handler* Registry::Find(std::string_view path) const {
  auto found = handlers_.find(path);
  return found == handlers_.end() ? nullptr : &found->second;
}

}
