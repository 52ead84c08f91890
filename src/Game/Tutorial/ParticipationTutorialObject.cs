using System.Collections;

namespace Quorvin.Tutorial;

/// Explains away practice on the first visit.
public sealed class ParticipationTutorialObject : Component
{
    const int Picture = 24;

    protected override void OnStarted() => Run(Guide());

    static IEnumerator Guide()
    {
        if (TutorialData.GetTipsDisplayed(TutorialTipsType.Participation)) yield break;
        // Waits, because a change of the screen would close the dialog.
        while (SceneManager.I.Requesting) yield return null;
        TutorialData.SetTipsDisplayed(TutorialTipsType.Participation, true);
        TutorialCommentaryDialog.Open([CommentaryData.Picture(Picture), CommentaryData.Words("participation1")]);
    }
}
