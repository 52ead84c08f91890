namespace Quorvin.Match.Animation.NeoStage;

/// The pitcher throws to first, and the runner dives back.
public sealed class PickOffThrowAnimationController : CharacterAnimationController
{
    [Layout] readonly DressedFigure pitcher = null!, firstbaseman = null!, tagger = null!, runner = null!;

    /// Call this before the characters are set: a left-hander has another animation.
    public void SetDominant(bool pitcherLeft, bool firstLeft)
    {
        pitcher.Motion = new($"pickoff-{Hand(pitcherLeft)}", "cap", Repeats: false);
        firstbaseman.Motion = new($"first-{Hand(firstLeft)}-miss", "cap");
        tagger.Motion = new(firstLeft ? "catch-tag" : "catch-tag-cross", "cap", Expression: "serious");
        runner.Motion = new("headfirst", "helmet");
    }

    public void SetSafe(bool safe) => SetTriggerDelay(safe ? "Safe" : "Out");

    static string Hand(bool left) => left ? "left" : "right";
}
