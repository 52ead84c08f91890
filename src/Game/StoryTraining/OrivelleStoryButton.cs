using System.Collections;
using Quorvin.Tutorial;

namespace Quorvin.Scene;

/// The way from home into the story training. Once, when it has opened, the announcer tells of it.
public sealed class OrivelleStoryButton : Component
{
    const int Pages = 6;

    static bool CanPlay => Places.WhyClosed("success") == null;

    /// An interrupted guide comes again.
    public IEnumerator ShowWarning()
    {
        if (!CanPlay || TutorialData.IsOrivelleStoryPlayed()) yield break;
        yield return TutorialCommentaryDialog.Ask([.. Enumerable.Range(1, Pages).Select(page => CommentaryData.Words($"orivanGuide{page}", setBefore: false))]);
        yield return Object.Rect.Pop();
        TutorialData.SetOrivelleStoryPlayed();
    }
}
