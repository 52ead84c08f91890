using System.Collections;
using Quorvin.Tutorial;

namespace Quorvin.Scene;

/// The way from home into the story training. Once, when it has opened, the announcer tells of it.
public sealed class OrivelleStoryButton : Component
{
    static bool CanPlay => Places.WhyClosed("success") == null;

    /// An interrupted guide comes again.
    public IEnumerator ShowWarning()
    {
        if (!CanPlay || TutorialData.IsOrivelleStoryPlayed()) yield break;
        yield return TutorialCommentaryDialog.Ask([CommentaryData.Words("orivanGuide1"), CommentaryData.Parts(Object), CommentaryData.Words("orivanGuide2")]);
        yield return Object.Rect.Pop();
        TutorialData.SetOrivelleStoryPlayed();
    }
}
