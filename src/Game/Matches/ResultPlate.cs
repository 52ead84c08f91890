namespace Quorvin.Match;

using Quorvin.GUI;
using Quorvin.Match.Data;

/// Shows the fielder and the result of a play: golden when it helps the player's side, red when it helps the rival.
public sealed class ResultPlate : Component
{
    const string Labels = "MatchField", Prefix = "match_batting_result_";

    [Layout] readonly Text words = null!;
    [Layout] readonly Shape plate = null!;

    /// Hidden when there is nothing to say. What a run means for the match is told elsewhere. This plate explains why a quick
    /// runner stops at third, unless she was ordered to run.
    public void Show(IUsableAtBat atBat) => Tell(atBat.IsHit() && atBat.HoldsAtThird() && !IsToldOfOrder(atBat)
        ? Localize.I.Format("MatchFieldHeldAtThird", WordsFor(atBat)) : WordsFor(atBat), IsGood(atBat));

    static bool IsToldOfOrder(IUsableAtBat atBat) => Context.Sequence?.Data.GivenOrders.Exists(atBat.HasStoppedAtThird) == true;

    /// The same with the batter's name, for plays that follow so fast that nothing else shows who batted.
    public void ShowWithBatter(IUsableAtBat atBat)
    {
        Show(atBat);
        bool isHers = atBat.IsHit() || atBat.IsWalk() || atBat.IsOut() && !atBat.IsForceOut() && !atBat.IsStealBase();
        if (isHers && Object.Active) words.Value = Localize.I.Format("MatchFieldResultOf", atBat.Batter.LastName, words.Value);
    }

    /// Null when it helps nobody.
    static bool? IsGood(IUsableAtBat atBat) =>
        atBat.IsHit() || atBat.IsWalk() || atBat.IsError() || atBat.IsSuccessStealBase()
            || atBat.IsOffenceScored() && !atBat.IsDoublePlay() ? atBat.IsPlayerTurn : null;

    /// <param name="isGood">Null when it helps nobody.</param>
    public void Tell(string text, bool? isGood)
    {
        Object.Active = text != "";
        words.Value = text;
        plate.Fill = Theme.Color(isGood switch { true => "accent.500", false => "danger.fill", null => "ink.navy" });
        words.Color = Theme.Color(isGood == true ? "ink.text" : "ink.textOnDark");
    }

    /// The words already say that a run has scored.
    public static bool NamesRun(IUsableAtBat atBat) => atBat.IsOffenceScored() && atBat.IsOut() && !atBat.IsSacrificefly() && !atBat.IsSacrificeBunt();

    /// For example "Groundout to short" or "Home run". Empty when the play has no label.
    /// <param name="texts">The prefix of the text keys.</param>
    public static string WordsFor(IUsableAtBat atBat, string texts = Labels)
    {
        if (atBat.IsStealBase())
            return Localize.I.Get(!atBat.IsSuccessStealBase() ? "MatchFieldResultcaughtstealing"
                : atBat.IsPlayerTurn ? "MatchFieldResultsteal" : "MatchCutinCaughtStealingFailed");
        if (texts == Labels && atBat.IsOffenceScored())
        {
            if (atBat.IsSacrificeBunt()) return Localize.I.Get("MatchTacticsSqueeze");
            if (atBat.IsWalk()) return Localize.I.Get("MatchFieldResultscoringwalk");
            // The run matters more than the out.
            if (NamesRun(atBat)) return Localize.I.Get(atBat.IsDoublePlay() ? "MatchFieldResultscoringdoubleplay" : "MatchFieldResultscoringout");
        }
        if (texts == Labels && atBat.IsForceOut() && atBat.DefensePlayer != null)
        {
            string runner = Localize.I.Get($"MatchFieldForceOut{atBat.ForceOutBase()}");
            return atBat.IsEndOffense() ? runner : Localize.I.Format("MatchFieldBatterSafe", runner);
        }
        if (atBat.GetResultAbbreviation() is not { Length: > 0 } name) return "";
        return name[Prefix.Length..].Split('_') switch
        {
            [not ("left" or "center" or "right") and var place, "single"] =>
                string.Format(Localize.I.Get($"{texts}Resultinfieldhit"), Localize.I.Get($"{texts}Place{place}")),
            [not ("left" or "center" or "right") and var place, "fly"] when texts == Labels =>
                Localize.I.Format("MatchFieldResultpopup", Localize.I.Get($"{texts}Place{place}")),
            [var place, "error"] when texts == Labels => Localize.I.Get($"{texts}Error{place}"),
            [var place, var result] => string.Format(Localize.I.Get($"{texts}Result{result}"), Localize.I.Get($"{texts}Place{place}")),
            [var result] => Localize.I.Get($"{texts}Result{result}"),
            _ => "",
        };
    }
}
