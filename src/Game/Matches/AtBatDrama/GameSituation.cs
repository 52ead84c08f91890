/*
 * Copies one Argument into the texts, shapes, base markers and count marks of the layout. Nothing
 * is remembered between calls, so any change of score, bases or count needs another Set with a
 * complete Argument. School names and the order of batting are read from Context.GameData, which
 * must exist by then.
 */
namespace Quorvin.Match.AtBatDrama;

using Quorvin.GUI;

/// Score, bases and count as they stood before a pitch.
public sealed class GameSituation : Component
{
    [Layout] readonly Text topSchoolName = null!, bottomSchoolName = null!, topScore = null!, bottomScore = null!, inningNumber = null!, half = null!;
    [Layout] readonly Shape topSchoolColor = null!, bottomSchoolColor = null!;
    [Layout] readonly SceneObject first = null!, second = null!, third = null!;
    [Layout] readonly Marks balls = null!, strikes = null!, outs = null!;

    public void Set(Argument now)
    {
        var game = Context.GameData!;
        var (own, rival) = ((game.playerTeam.SchoolName, now.Situation.playerScore, Theme.Colour("team.ownSoft")),
            (game.rivalTeam.SchoolName, now.Situation.rivalScore, Theme.Colour("team.opponentSoft")));
        // The tuples name their second value differently, playerScore and rivalScore, so after
        // this swap only SchoolName keeps its name, and score and colour are read as Item2 and
        // Item3.
        var (top, bottom) = game.isBatFirst ? (own, rival) : (rival, own);
        (topSchoolName.Value, topScore.Value, topSchoolColor.Fill) = (top.SchoolName, $"{top.Item2}", top.Item3);
        (bottomSchoolName.Value, bottomScore.Value, bottomSchoolColor.Fill) = (bottom.SchoolName, $"{bottom.Item2}", bottom.Item3);
        (inningNumber.Value, half.Value) = ($"{now.Inning.InningNumber}", Localize.I.Get(now.Inning.OnTop ? "MatchFieldTop" : "MatchFieldBottom"));
        var bases = now.Situation.baseSituation;
        (first.Active, second.Active, third.Active) = (bases.IsFirst, bases.IsSecond, bases.IsThird);
        (balls.Value, strikes.Value, outs.Value) = (now.Balls, now.Strikes, now.Situation.outCount);
    }

    public sealed record Argument(Inning Inning, Data.GameSituation Situation, int Balls, int Strikes);
}
