namespace Quorvin.Match.Game.Ui;

using Quorvin.Match.Data;

/// What came of a turn at bat, in a letter or two as in a scorebook.
public sealed class ResultMark : Component
{
    const string LocalizePrefix = "MatchBenchMark";

    [Layout] readonly Text letters = null!;

    /// Blank without one.
    public void Show(IUsableAtBat? atBat)
    {
        string result = atBat?.GetResultAbbreviation().Split('_')[^1] ?? "";
        letters.Value = result == "" ? "" : Localize.I.Get(LocalizePrefix + result);
        Get<Shape>()!.Fill = Theme.Colour(result == "" ? "chalk.line" : atBat!.IsHit() ? "danger.fill" : atBat!.IsWalk() ? "success.fill" : "#56657F");
    }
}
