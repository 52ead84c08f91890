using Quorvin.Scene.Order;
using SkiaSharp;

namespace Quorvin.Scene.OrderFormation.UI;

/// A number with an arrow for its change, in different colors for good and bad news.
public sealed class ScoreWithArrow : Component
{
    [Layout] readonly Text score = null!;

    /// The amount of the change, if there is room.
    [Layout] readonly Text? gain;
    [Layout] readonly Image upArrow = null!, downArrow = null!;
    [Layout] readonly SKColor normal = Theme.Color("ink.text"), good = Theme.Color("success.text"), bad = Theme.Color("danger.text");

    /// Otherwise, 0 is hidden.
    [Layout] readonly bool tellsZero = true;

    public int CurrentScoreOnDisplay { get; private set; }

    /// A part of the team's strength.
    public void Set(TeamGradeScoreCalculator.Result before, TeamGradeScoreCalculator.Result after, Func<TeamGradeScoreCalculator.Result, int> part) =>
        Set(part(before), part(after), after.HasLongerBench(before));

    /// <param name="hasLongerBench">The bench counts by its average, so a decrease isn't marked as bad when the player has filled a free seat.</param>
    public void Set(int before, int after, bool hasLongerBench = false)
    {
        if (hasLongerBench) before = Math.Min(before, after);
        score.Value = tellsZero || before != after || after != 0 ? $"{after:N0}" : "";
        gain?.Value = $"{after - before:+#,0;−#,0;±0}";
        gain?.Color = before == after ? normal : before < after ? good : bad;
        score.Color = upArrow.Color = downArrow.Color = before == after ? normal : before < after ? good : bad;
        (upArrow.Object.Active, downArrow.Object.Active) = (before < after, before > after);
        CurrentScoreOnDisplay = after;
    }
}
