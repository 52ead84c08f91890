namespace Quorvin.Match.AtBatDrama;

using Quorvin.Match.Game;
using Quorvin.Scene.OrderFormation.UI;
using SkiaSharp;

/// What the colours of the grid stand for. Who wants all numbers also sees how an at-bat may end: a small change may not reach the next cell.
public sealed class GridLegend : Component
{
    [Layout] readonly Shape onBase = null!, farther = null!;
    [Layout] readonly Text onBaseWord = null!;
    [Layout] readonly SceneObject fartherKey = null!, outKey = null!, figures = null!;
    [Layout] readonly ScoreWithArrow single = null!, extraBases = null!, homeRun = null!, walk = null!, strikeout = null!;

    bool isWhole = true;

    protected override void OnCreated() => Watch(() => Preference.ShowsNumbers && isWhole, on => figures.Active = on);

    /// <param name="key">Of the one thing that the grid counts. Null for the whole at-bat.</param>
    public void Explain(string? key)
    {
        isWhole = fartherKey.Active = outKey.Active = key == null;
        onBaseWord.Key = key ?? "MatchDuelOnBase";
    }

    public void Paint(SKColor onBase, SKColor farther) => (this.onBase.Fill, this.farther.Fill) = (onBase, farther);

    /// <param name="shares">From 0 to 1 each: any hit, those for extra bases, home runs, walks, strikeouts.</param>
    /// <param name="before">The same without the order that is looked at.</param>
    /// <param name="forHitter">The player's side is at bat.</param>
    public void Show(List<float> shares, List<float> before, bool forHitter)
    {
        if (shares.Count < 5 || before.Count < 5) return;
        single.Set(Percent(before[0]) - Percent(before[1]), Percent(shares[0]) - Percent(shares[1]), forHitter);
        extraBases.Set(Percent(before[1]) - Percent(before[2]), Percent(shares[1]) - Percent(shares[2]), forHitter);
        homeRun.Set(Percent(before[2]), Percent(shares[2]), forHitter);
        walk.Set(Percent(before[3]), Percent(shares[3]), forHitter);
        strikeout.Set(Percent(before[4]), Percent(shares[4]), !forHitter);
    }

    public static int Percent(float share) => (int)MathF.Round(100 * share);
}
