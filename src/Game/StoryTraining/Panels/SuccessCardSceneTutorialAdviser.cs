using Quorvin.Tutorial;

namespace Quorvin.SuccessCardGame.UI;

/// Says what to do next in the first run, and points there.
public sealed class SuccessCardSceneTutorialAdviser : Component
{
    const float HandAbove = 48;

    [Layout] readonly Text commentText = null!;
    [Layout] readonly Announcer commentaryGirl = null!;
    [Layout] readonly SceneObject comment = null!;
    [Layout] readonly Rect guideFinger = null!;

    /// "" for nothing.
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
        // From above: beside a card she would lie on another one.
        var middle = Screen.Flip(target.Rect.Middle);
        guideFinger.ScreenPosition = middle with { Y = middle.Y + target.Rect.Height / 2 + HandAbove };
    }

    public void HideGuideFinger() => guideFinger.Object.Active = false;
}
