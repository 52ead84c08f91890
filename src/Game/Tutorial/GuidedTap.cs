using System.Collections;

namespace Quorvin.Tutorial;

/// Leads a new player to a control with an explanation.
static class GuidedTap
{
    /// The control's own action is not triggered. The caller handles the press.
    public static IEnumerator On(GuideFingerData control, Action? pressed = null)
    {
        control.removeButtonEventListener = true;
        yield return TutorialGuideFingerDialog.Ask(control);
        AudioManager.I.PlaySe(Sound.Press);
        pressed?.Invoke();
    }

    /// If the player has to start again, the explanation isn't repeated.
    public static IEnumerator ExplainOnce(params List<CommentaryData> pages)
    {
        string words = pages[^1].NameOrKey!;
        if (TutorialData.IsTold(words)) yield break;
        yield return TutorialCommentaryDialog.Ask(pages);
        TutorialData.SetTold(words);
    }
}
