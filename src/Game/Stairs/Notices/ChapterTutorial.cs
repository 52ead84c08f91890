using System.Collections;
using Quorvin.Tutorial;

namespace Quorvin.Scene.Stair;

/// Leads a new player to the first chapter.
public sealed class ChapterTutorial(ChapterSymbol tutorialChapter, Action? onChapterClicked) : IOperatable
{
    public IEnumerator Play() => GuidedTap.On(tutorialChapter.Object, "stairGuide1", GuideFingerData.Direction.Up, Sound.Press, onChapterClicked);
}
