#pragma once
#include "platform/time/DateTimeOffset.h"
#include "wire/Missions.h"

namespace Wire {

// The networks by which the player can sign in. One that isn't linked has an empty id.
struct LinkedNetworksModel {
  std::string FacebookId;
  std::string AppleId;
  std::string GooglePlayGamesId;
  std::string GoogleSignInId;
};
RECORD(LinkedNetworksModel, FacebookId, AppleId, GooglePlayGamesId, GoogleSignInId)

struct PlayerRegisterModel {
  Guid Id;
  Guid Token;  // opens the account: never to be logged
  DateTimeOffset LastAction;
  DateTime DateCreated;
};
RECORD(PlayerRegisterModel, Id, Token, LastAction, DateCreated)

struct PlayerRefreshModel : LinkedNetworksModel {
  Guid Id;
};
RECORD_FROM(LinkedNetworksModel, PlayerRefreshModel, Id)

// The account that a network is already linked to.
struct PlayerOnConflictModel : LinkedNetworksModel {
  Guid Id;
  Guid Token;
  DateTime LastAction;
  DateTime DateCreated;
  int PuzzlesSolved = 0;
  int ChamaStreak = 0;
  int Coins = 0;
  int Level = 0;
  bool ShouldRecover = false;  // the game must go on with that account
  std::string NameOfCaller;    // opens the account again that is then left; empty if it has none
};
RECORD_FROM(LinkedNetworksModel, PlayerOnConflictModel, Id, Token, LastAction, DateCreated, PuzzlesSolved, ChamaStreak,
            Coins, Level, ShouldRecover, NameOfCaller)

struct PlayerSocialConnectModel {
  std::optional<PlayerOnConflictModel> Conflict;
};
RECORD(PlayerSocialConnectModel, Conflict)

struct PlayerActionResponse {
  PlayerBadgeModel PlayerBadge;
};
RECORD(PlayerActionResponse, PlayerBadge)

struct PlayerTesteAbGrupo {
  std::string Identificador;
  std::string Nome;  // of the group
  int Numero = 0;
};
RECORD(PlayerTesteAbGrupo, Identificador, Nome, Numero)

struct PlayerAbTestModel {
  std::vector<PlayerTesteAbGrupo> Grupos;
};
RECORD(PlayerAbTestModel, Grupos)

struct ConsentModel {
  bool Show = false;
  std::string ConsentUrl;        // what a new player reads …
  std::string ConsentUrlUpdate;  // … and one who has an account
  std::string TermsOfServiceUrl;
  std::string PrivacyPolicyUrl;
};
RECORD(ConsentModel, Show, ConsentUrl, ConsentUrlUpdate, TermsOfServiceUrl, PrivacyPolicyUrl)

}
