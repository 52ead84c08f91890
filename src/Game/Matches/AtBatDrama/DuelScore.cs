/*
 * Fills the scoreboard of a duel from the Argument that the caller passes in, not from the running
 * match. Set writes the whole board, and SetCount later replaces balls and strikes alone, so
 * score, bases and outs stay as the last Set left them. School names and the order of batting come
 * from Context.GameData, which must exist before Set is called.
 */
namespace Quorvin.Match.AtBatDrama;

using Quorvin.GUI;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Ui;

/// Shows the score, bases and count from before a pitch.
public sealed class DuelScore : Component
{
    [Layout] readonly Text topSchoolName = null!, bottomSchoolName = null!, topScore = null!, bottomScore = null!, inningNumber = null!, half = null!;
    [Layout] readonly Shape topSchoolColor = null!, bottomSchoolColor = null!;
    [Layout] readonly SceneObject first = null!, second = null!, third = null!;
    [Layout] readonly Marks balls = null!, strikes = null!, outs = null!;

    public void Set(Argument now)
    {
        var game = Context.GameData!;
        // ColorsOf gives three colours: the first fills the shape, the third colours the score,
        // and the second is dropped.
        var own = (game.playerTeam.SchoolName, Score: now.Situation.playerScore, Colors: SimpleScoreboard.ColorsOf(isAlly: true));
        var rival = (game.rivalTeam.SchoolName, Score: now.Situation.rivalScore, Colors: SimpleScoreboard.ColorsOf(isAlly: false));
        // The side that bats first gets the top row: if the rival does and leads 5 to 2, the top
        // shows 5 and the bottom the player's 2.
        var (top, bottom) = game.isBatFirst ? (own, rival) : (rival, own);
        (topSchoolName.Value, topScore.Value, (topSchoolColor.Fill, _, topScore.Color)) = (top.SchoolName, $"{top.Score}", top.Colors);
        (bottomSchoolName.Value, bottomScore.Value, (bottomSchoolColor.Fill, _, bottomScore.Color)) = (bottom.SchoolName, $"{bottom.Score}", bottom.Colors);
        (inningNumber.Value, half.Value) = ($"{now.Inning.InningNumber}", Localize.I.Get(now.Inning.OnTop ? "MatchFieldTop" : "MatchFieldBottom"));
        var bases = now.Situation.baseSituation;
        (first.Active, second.Active, third.Active) = (bases.IsFirst, bases.IsSecond, bases.IsThird);
        (balls.Value, strikes.Value, outs.Value) = (now.Balls, now.Strikes, now.Situation.outCount);
    }

    public void SetCount(int balls, int strikes) => (this.balls.Value, this.strikes.Value) = (balls, strikes);

    public sealed record Argument(Inning Inning, GameSituation Situation, int Balls, int Strikes);
}
