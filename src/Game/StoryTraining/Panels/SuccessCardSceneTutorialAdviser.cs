using Quorvin.Tutorial;

namespace Quorvin.SuccessCardGame.UI;

/// Gives advice during the first run, and points at the next step.
public sealed class SuccessCardSceneTutorialAdviser : Component
{
    const float HandAbove = 48;

    [Layout] readonly Text commentText = null!;
    [Layout] readonly Announcer commentaryGirl = null!;
    [Layout] readonly SceneObject comment = null!;
    [Layout] readonly Rect guideFinger = null!;

    /// "" hides it.
    public void SetComment(string key)
    {
        comment.Active = key != "";
        if (key == "") return;
        (commentText.Value, int expression) = LocalizeTutorial.I.Get(key);
        commentaryGirl.Show(expression);
    }

    public void Hide() => comment.Active = false;

    public void SetGuideFinger(SceneObject target)
    {
        guideFinger.Object.Active = true;
        // The finger points from above, because beside a card it would cover another one.
        var middle = Screen.Flip(target.Rect.Middle);
        guideFinger.ScreenPosition = middle with { Y = middle.Y + target.Rect.Height / 2 + HandAbove };
    }

    public void HideGuideFinger() => guideFinger.Object.Active = false;
}
