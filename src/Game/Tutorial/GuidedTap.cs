using System.Collections;

namespace Quorvin.Tutorial;

/// Leads a new player to a control, and tells her what she should know.
static class GuidedTap
{
    /// What the control does by itself is left to whoever waits for the press.
    public static IEnumerator On(GuideFingerData control, Action? pressed = null)
    {
        control.removeButtonEventListener = true;
        yield return TutorialGuideFingerDialog.Ask(control);
        AudioManager.I.PlaySe(Sound.Press);
        pressed?.Invoke();
    }

    /// Whoever has to begin anew doesn't hear it all again.
    public static IEnumerator ExplainOnce(params List<CommentaryData> pages)
    {
        string words = pages[^1].NameOrKey!;
        if (TutorialData.IsTold(words)) yield break;
        yield return TutorialCommentaryDialog.Ask(pages);
        TutorialData.SetTold(words);
    }
}
