namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.AtBatDrama;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Play;
using Quorvin.Match.Game.Ui;
using Inning = Quorvin.Match.Data.Inning;

/// Picks the girl whose face is shown after a play: the one who made it, or the one who suffers from it. The same kind of
/// reaction never comes twice in a row, except for plays that turn the match and runs of the rivals.
public sealed class Reactions
{
    const float AfterPlay = 0.86f;
    const int BetweenEnds = 3;
    const string ComesHome = "arms-wide";

    // This many runs of our own need more than one line.
    const int BigInning = 3;

    string last = "";
    int cheered = -1;

    /// The first half after which a face may be shown again.
    int nextEnd;

    /// Null if the field has shown enough.
    public Reaction? Pick(IUsableAtBat atBat)
    {
        var found = Of(atBat).FirstOrDefault(reaction => reaction.Scene != last || atBat.IsTurn() || atBat.IsRunAgainst());
        last = found?.Scene ?? "";
        return found;
    }

    /// The cheering bench: once in a half for a run that still matters, and for each play that gets more time.
    public BallisticAnimation.Argument? PickBench(IUsableAtBat atBat, int half)
    {
        if (!atBat.IsPlayerTurn || !atBat.IsOffenceScored() || atBat.EndsMatch() || atBat.StaysApart(Cutin.DecidedLead)
            || half == cheered && !Finale.HasItsTime(atBat)) return null;
        cheered = half;
        PlayerBase[] mates = [.. FigureDirector.MatesOf(atBat)];
        int first = half / 2 % mates.Length;        // otherwise the first batters would always be in front
        return new(IsSafe: true, IsPlayerTurn: true, null, null, null, atBat.Pitcher) { Homecomers = [.. mates[first..], .. mates[..first]] };
    }

    /// Called when a scene has shown a girl in this half.
    public void SeeScene(int half) => nextEnd = Math.Max(nextEnd, half + 1);

    /// The girl who decided a half that went by too fast for faces. Every third half gets such a scene, for both sides in turn.
    /// After a big inning of her own side, the player always sees its best play.
    public Reaction? PickEnd(Inning half, int index)
    {
        var best = half is { IsPlayerTurn: true, Runs: >= BigInning } ? HalfResult.BestOf(half.atBats) : null;
        if (best == null && index < nextEnd || half.atBats.Exists(Finale.HasItsTime) || HalfResult.Of(half).Face is not { } hero) return null;
        nextEnd = index + BetweenEnds;
        if (best?.IsHit() == true && best.GetDefensePlayerForDirection() is { } fielder)
        {
            string play = best.IsHomeRun() ? "HomeRun" : BallisticAnimationController.PickAnimation(best)[0];
            return new(play, BallisticAnimation.Argument.Of(best, fielder), 0) { IsReplay = true };
        }
        string scene = hero.opponent == half.IsPlayerTurn ? "Proud" : half.IsOffenceScored ? "OnBase" : "Beaten";
        return new(scene, new(scene != "Beaten", !hero.opponent, hero, null, null, half.atBats[^1].Pitcher) { Joys = Feelings.EmptyHanded }, 0);
    }

    static IEnumerable<Reaction> Of(IUsableAtBat atBat)
    {
        if (atBat.IsStrikeOut())
        {
            if (!Feats.IsBigStrikeout(atBat)) return [];
            Reaction proud = OfField("Proud", atBat.Pitcher, Story.BatterHasMissed), beaten = OfBatter("Beaten", Story.BatterHasMissed);
            return atBat.IsPlayerTurn ? [beaten, proud] : [proud, beaten];
        }
        if (atBat.IsRunForTwoOuts()) return [OfField("Proud", atBat.Pitcher, AfterPlay)];
        if (atBat.IsOffenceScored() && !atBat.IsHit() && !atBat.IsError())
            return [atBat.IsPlayerTurn ? Of("OnBase", ScorerOf(atBat), true, AfterPlay, ComesHome) : OfField("Stung", atBat.Pitcher, AfterPlay)];
        if (!atBat.IsBat() || atBat.IsHomeRun() || atBat.GetDefensePlayerForDirection() is not { } position) return [];
        var fielder = BallisticAnimation.Argument.Of(atBat, position).DefenceCharacter;
        if (atBat.IsPlayerTurn && atBat.IsLastOut()) return [OfBatter("Beaten", AfterPlay)];
        if (atBat.IsFinePlay()) return [OfField("Proud", fielder, Story.EndOf(atBat))];
        if (atBat.IsOut()) return atBat.IsEndOffense() ? [OfField("Proud", fielder, AfterPlay)] : [];
        return atBat.IsPlayerTurn ? [OfBatter("OnBase", AfterPlay)] : [OfField("Stung", atBat.IsError() ? fielder : atBat.Pitcher, AfterPlay)];

        Reaction OfBatter(string scene, float begins) => Of(scene, atBat.Batter, atBat.IsPlayerTurn, begins, Feelings.JoysAfter(atBat));
        Reaction OfField(string scene, PlayerBase? girl, float begins) => Of(scene, girl, !atBat.IsPlayerTurn, begins, Feelings.JoysAfter(atBat));

        // The scene treats its main girl as a batter, and lets her team cheer with her.
        Reaction Of(string scene, PlayerBase? girl, bool isOurs, float begins, params string[] joys)
        {
            bool isGlad = scene is "Proud" or "OnBase";
            return new(scene, new(isGlad, isOurs, girl, null, null, atBat.Pitcher) { Joys = isGlad ? joys : [] }, begins);
        }
    }

    /// The first runner who has scored.
    public static PlayerBase ScorerOf(IUsableAtBat atBat) => atBat.GetReturnedPlayers() is [var first, ..]
        && Context.LogicCore.Simulator!.OffenceTeam().order.characters.Find(member => member.id == first) is { } runner
        ? new(runner, !atBat.IsPlayerTurn) : atBat.Batter;

    /// <param name="Begins">As a share of the play.</param>
    public sealed record Reaction(string Scene, BallisticAnimation.Argument People, float Begins)
    {
        /// Other batters have followed since that play.
        public bool IsReplay { get; init; }
    }
}
