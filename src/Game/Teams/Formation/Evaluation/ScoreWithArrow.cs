using Quorvin.Scene.Order;
using SkiaSharp;

namespace Quorvin.Scene.OrderFormation.UI;

/// A number that tells whether it has risen or fallen, in one colour for good news and one for bad.
public sealed class ScoreWithArrow : Component
{
    [Layout] readonly Text score = null!;

    /// By how much, where there is room for it.
    [Layout] readonly Text? gain;
    [Layout] readonly Image upArrow = null!, downArrow = null!;
    [Layout] readonly SKColor normal = Theme.Colour("ink.text"), good = Theme.Colour("success.text"), bad = Theme.Colour("danger.text");

    /// There it says nothing about what the team doesn't have.
    [Layout] readonly bool tellsZero = true;

    public int CurrentScoreOnDisplay { get; private set; }

    /// Part of a team's strength.
    public void Set(TeamGradeScoreCalculator.Result before, TeamGradeScoreCalculator.Result after, Func<TeamGradeScoreCalculator.Result, int> part) =>
        Set(part(before), part(after), after.HasLongerBench(before));

    /// <param name="hasLongerBench">It counts by its average, and nobody is blamed for having given a girl a free seat.</param>
    public void Set(int before, int after, bool hasLongerBench = false)
    {
        if (hasLongerBench) before = Math.Min(before, after);
        score.Value = tellsZero || before != after || after != 0 ? $"{after:N0}" : "";
        gain?.Value = $"{after - before:+#,0;−#,0;±0}";
        gain?.Colour = before == after ? normal : before < after ? good : bad;
        score.Colour = upArrow.Colour = downArrow.Colour = before == after ? normal : before < after ? good : bad;
        (upArrow.Object.Active, downArrow.Object.Active) = (before < after, before > after);
        CurrentScoreOnDisplay = after;
    }
}
