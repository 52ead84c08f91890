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
            CommentaryData.Words("stairGuide_1_1", setBefore: false),
            CommentaryData.Picture(PictureOfSteps),
            CommentaryData.Words("stairGuide_1_2"),
            CommentaryData.Words("stairGuide_1_3"),
            CommentaryData.Words("stairGuide_1_4", setBefore: false));
        yield return GuidedTap.On(tutorialChapter.Object, GuideFingerData.Direction.Up, "se_006", onChapterClicked);
    }
}
