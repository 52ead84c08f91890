using System.Collections;
using Quorvin.Tutorial;

namespace Quorvin.Scene.Stair;

/// Leads a new player to the first chapter.
/// <param name="readable">What the announcer leaves in sight.</param>
public sealed class ChapterTutorial(ChapterSymbol tutorialChapter, IReadOnlyList<SceneObject> readable, Action? onChapterClicked) : IOperatable
{
    public IEnumerator Play() => GuidedTap.On(tutorialChapter.Object, "stairGuide1", GuideFingerData.Direction.Up, Sound.Press, onChapterClicked, readable: readable);
}
