namespace Quorvin.Match.Game.Ui;

using Quorvin.Match.Data;

/// The result of a turn at bat, in one short word. Gold is good for the player's side and red is bad. Pointing at it shows more.
public sealed class ResultMark : Component
{
    const string LocalizePrefix = "MatchBenchMark";

    [Layout] readonly Text letters = null!;

    /// Blank without a result.
    public void Show(IUsableAtBat? atBat)
    {
        string result = atBat?.GetResultAbbreviation().Split('_')[^1] ?? "";
        letters.Value = result == "" ? "" : Localize.I.Get(LocalizePrefix + result);
        bool isOut = atBat?.IsOut() != false, isOwn = atBat?.IsPlayerTurn == true;
        Get<Shape>()!.Fill = Theme.Color(result == "" ? "chalk.line" : isOut ? "#56657F" : isOwn ? "accent.500" : "danger.fill");
        letters.Color = Theme.Color(isOut || !isOwn ? "white" : "ink.text");
        Get<Hint>()!.Words = atBat == null ? "" : ResultPlate.WordsFor(atBat);
    }
}
