/*
 * Declares the service that binds the shared puzzle service to the cryptogram's puzzle, result and
 * request types. The overrides supply the steps that differ for this game: conversion, limits and
 * the win.
 */
#pragma once
#include "mirel/games/cryptogram/CryptogramPuzzle.h"
#include "mirel/services/puzzle/BasePuzzleService.h"

namespace Mirel::Cryptogram {

class CryptogramService : public Puzzle::BasePuzzleService<CryptogramPuzzle, Wire::PlayerCryptogramPlayResult,
                                                           Wire::PlayerCryptogramPlayRequest> {
public:
  explicit CryptogramService(const ServiceUtils&);

protected:
  void ToDomain(const Wire::CryptogramModel&, CryptogramPuzzle&) const override;
  void InitializePuzzleDomain(CryptogramPuzzle&) override;
  Wire::PlayerCryptogramPlayRequest PrepareCompleteRequestData(const CryptogramPuzzle&) const override;
  void InitializePuzzleResult(Result&) const override;
};

using CryptogramResult = CryptogramService::Result;

}
