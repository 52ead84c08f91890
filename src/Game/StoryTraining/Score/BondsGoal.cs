/*
 * Fills one row of the next match's goal with a count such as 3/5, which changes color once the
 * need is met; NextMatchGoal uses the same test to decide whether the match is ready.
 */
using Quorvin.Model.Master;

namespace Quorvin.SuccessCardGame.UI;

/// The number of bonds of one color, and how many win the match.
public sealed class BondsGoal : Component
{
    [Layout] readonly Image gem = null!;
    [Layout] readonly Text count = null!;

    public void Show(SuccessMatchCondition row, SuccessBondsEvidence evidence)
    {
        var (color, needed) = row.Bonds;
        int there = evidence.Of(color);
        gem.Picture = Picture.Find($"ui/items/soul-{color}");
        count.Value = $"{there}/{needed}";
        count.Color = Theme.Color(Reached(row, evidence) ? "grass.700" : "ink.text");
    }

    /// <summary>
    /// Meeting the number exactly is enough: 5 of 5 counts as reached, 4 of 5 doesn't.
    /// </summary>
    public static bool Reached(SuccessMatchCondition row, SuccessBondsEvidence evidence) => evidence.Of(row.Bonds.Color) >= row.Bonds.Number;
}
