/*
 * Declares the function that adds the survey's tables and endpoints.
 */
#pragma once

namespace Server {
class Registry;
}

namespace Server::Consensus {

void RegisterSurvey(Registry&);

}
