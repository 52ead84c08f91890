using System.Collections;

namespace Quorvin.Scene.Stair;

/// Leads a new player to the first chapter.
public sealed class ChapterTutorial(ChapterSymbol tutorialChapter, Action onChapterClicked) : IOperatable
{
    public IEnumerator Play()
    {
        _ = tutorialChapter;
        onChapterClicked();
        yield break;
    }
}
