/*
 * Stores the request ids of each player; the primary key makes a repeated insert change no row, so
 * `Add` returns false.
 */
#include "server/api/Requests.h"

#include "server/store/Database.h"

namespace Server {

const char* const Requests::Tables = R"(
  CREATE TABLE IF NOT EXISTS requests (
    player TEXT REFERENCES players ON DELETE CASCADE,
    id TEXT,
    PRIMARY KEY (player, id));)";

bool Requests::Add(const Guid& request) {
  return database_.Run("INSERT OR IGNORE INTO requests (player, id) VALUES (?, ?)", player_, request) > 0;
}

}
