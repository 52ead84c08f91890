using Quorvin.Tutorial;

namespace Quorvin.Dialog;

/// A position for the announcer beside the panel with her text.
public sealed class AnnouncerStand : Component
{
    [Layout] readonly Announcer girl = null!;
    [Layout] readonly SceneObject panel = null!, nextMark = null!;

    /// The area that she covers.
    [Layout] readonly Rect body = null!;

    [Layout] public CommentaryPosition Position { get; private set; }

    public bool IsReady => girl.IsThere;

    /// The panel with her text.
    public Rect Panel => panel.Rect;

    /// <param name="expression">0 hides her.</param>
    /// <param name="words">The text in the panel.</param>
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
