namespace Quorvin.Match.Game.Ui;

using Quorvin.Match.Data;

/// What came of a turn at bat, in one short word. Gold is good for the player's side and red is bad, and pointing at it tells more.
public sealed class ResultMark : Component
{
    const string LocalizePrefix = "MatchBenchMark";

    [Layout] readonly Text letters = null!;

    /// Blank without one.
    public void Show(IUsableAtBat? atBat)
    {
        string result = atBat?.GetResultAbbreviation().Split('_')[^1] ?? "";
        letters.Value = result == "" ? "" : Localize.I.Get(LocalizePrefix + result);
        bool isOut = atBat?.IsOut() != false, isOwn = atBat?.IsPlayerTurn == true;
        Get<Shape>()!.Fill = Theme.Colour(result == "" ? "chalk.line" : isOut ? "#56657F" : isOwn ? "accent.500" : "danger.fill");
        letters.Colour = Theme.Colour(isOut || !isOwn ? "white" : "ink.text");
        Get<Hint>()!.Words = atBat == null ? "" : ResultPlate.WordsFor(atBat);
    }
}
