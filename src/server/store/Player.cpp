/*
 * Gives a player a random token but keeps only its digest there, so the caller must pass the
 * returned token on.
 */
#include "server/store/Player.h"

#include "platform/data/Digest.h"

namespace Server {

std::string DigestOfToken(const Guid& token) { return Sha1(token.ToString()); }

Guid Player::GiveToken() {
  auto token = Guid::Random();
  TokenDigests.push_back(DigestOfToken(token));
  return token;
}

}
