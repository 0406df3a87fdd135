#pragma once
#include "mirel/widgets/tutorial/TutorialData.h"

namespace Mirel::Tutorial {

Builder AddPictureColumn(Builder& frame);

// Adds a pointing hand with scale 0. Its pivot is the fingertip.
Node& AddHand(Builder& parent);

// `target` must be in the picture.
void PointAt(Builder& picture, Node& target);

// The members of the row keep their sizes.
Builder AddCenteredRow(Builder& picture, float spacing = 12);
void AddEmblem(Builder& picture, std::string_view icon);

// Returns the last step of games with words and clues. It explains how to report a mistake in a puzzle.
TutorialStep ReportContentStep();

}
