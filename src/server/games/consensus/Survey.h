#pragma once

namespace Server {
class Registry;
}

namespace Server::Consensus {

// Asks each player the survey's questions one by one, and keeps the answers for future puzzles.
void RegisterSurvey(Registry&);

}
