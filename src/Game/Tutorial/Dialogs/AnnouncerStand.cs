using Quorvin.Tutorial;

namespace Quorvin.Dialog;

/// A place where the announcer can stand, beside the panel with her words.
public sealed class AnnouncerStand : Component
{
    [Layout] readonly Announcer girl = null!;
    [Layout] readonly SceneObject panel = null!, nextMark = null!;

    /// What she herself hides of the screen.
    [Layout] readonly Rect body = null!;

    [Layout] public CommentaryPosition Position { get; private set; }

    public bool IsReady => girl.IsThere;

    /// Her words stand on it.
    public Rect Panel => panel.Rect;

    /// <param name="expression">0 when nobody is to be seen.</param>
    /// <param name="words">What stands in the panel.</param>
    /// <param name="goesOn">A press anywhere leads on.</param>
    public void Enter(int expression, SceneObject words, bool goesOn)
    {
        nextMark.Active = goesOn;
        girl.Show(expression);
        words.MoveTo(panel);
        words.Rect.Fill();
    }

    public float Hides(Rect part) => body.Overlap(part) + Panel.Overlap(part);
}
