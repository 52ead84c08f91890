using System.Collections;
using Quorvin.Tutorial;

namespace Quorvin.Scene.Stair;

/// Leads a new player to the first chapter.
public sealed class ChapterTutorial(ChapterSymbol tutorialChapter, Action? onChapterClicked) : IOperatable
{
    const int PictureOfSteps = 3;

    public IEnumerator Play()
    {
        yield return GuidedTap.Explain(
            GuidedTap.Say("stairGuide_1_1"),
            new(PictureOfSteps, CommentaryPattern.Image, true, true, CommentaryPosition.Bottom, false),
            GuidedTap.Say("stairGuide_1_2", setBefore: true),
            GuidedTap.Say("stairGuide_1_3", setBefore: true),
            GuidedTap.Say("stairGuide_1_4"));
        yield return GuidedTap.On(tutorialChapter.Object, GuideFingerData.Direction.Up, "se_006", onChapterClicked);
    }
}
