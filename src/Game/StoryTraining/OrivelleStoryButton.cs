using System.Collections;
using Quorvin.Tutorial;

namespace Quorvin.Scene;

/// The button at home for the story training. When it is unlocked, the announcer explains it once.
public sealed class OrivelleStoryButton : Component
{
    static bool CanPlay => Places.WhyClosed("success") == null;

    /// An interrupted explanation is repeated.
    public IEnumerator ShowWarning()
    {
        if (!CanPlay || TutorialData.IsOrivelleStoryPlayed()) yield break;
        yield return TutorialCommentaryDialog.Ask([CommentaryData.Words("orivanGuide1"), CommentaryData.Parts(Object), CommentaryData.Words("orivanGuide2")]);
        yield return Object.Rect.Pop();
        TutorialData.SetOrivelleStoryPlayed();
    }
}
