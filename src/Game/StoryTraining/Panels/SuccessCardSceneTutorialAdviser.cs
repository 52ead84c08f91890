using Quorvin.Tutorial;

namespace Quorvin.SuccessCardGame.UI;

/// Says what to do next in the first run, and points there.
public sealed class SuccessCardSceneTutorialAdviser : Component
{
    const float HandBeside = 48;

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
        // From the side, clear of what stands on the card. At the edge of the screen she would be cut.
        var (middle, away) = (Screen.Flip(target.Rect.Middle), target.Rect.Width / 2 + HandBeside);
        bool isLeft = middle.X - away >= HandBeside;
        guideFinger.Rotation = isLeft ? -90 : 90;
        guideFinger.ScreenPosition = middle with { X = isLeft ? middle.X - away : middle.X + away };
    }

    public void HideGuideFinger() => guideFinger.Object.Active = false;
}
