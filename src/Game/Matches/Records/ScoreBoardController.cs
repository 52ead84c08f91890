using Quorvin.Match;

namespace Quorvin.Dialog.MatchIndividualRecord;

/// The line score of the match: runs by inning, hits and errors. The side that batted first is on top.
public sealed class ScoreBoardController : Component
{
    [Layout] readonly ScoreLine playerScore = null!, enemyScore = null!;
    [Layout] readonly Text playerSchool = null!, enemySchool = null!, playerHit = null!, enemyHit = null!, playerError = null!, enemyError = null!;

    public void SetScore(MatchInningScore scores)
    {
        if (Context.GameData is not { } game) return;
        var (own, rival) = (game.Record, game.EnemyCalculator);
        string top = string.Join(' ', scores.top ?? []), bottom = MatchCommon.LastHalfOf(scores);
        (playerScore.Innings, enemyScore.Innings) = game.isBatFirst ? (top, bottom) : (bottom, top);
        (playerSchool.Value, enemySchool.Value) = (game.playerTeam.schoolName, game.rivalTeam.schoolName);
        // If an old match is shown again, only its runs are known.
        bool isKnown = own.Records.Count + rival.Records.Count > 0;
        (playerHit.Value, enemyHit.Value) = (Counted(own.Hits), Counted(rival.Hits));
        // Errors are stored with the side that benefits from them.
        (playerError.Value, enemyError.Value) = (Counted(rival.OpponentError), Counted(own.OpponentError));
        var (ownY, rivalY) = (playerScore.Rect.Position.Y, enemyScore.Rect.Position.Y);
        var (first, second) = (Math.Max(ownY, rivalY), Math.Min(ownY, rivalY));
        Place(playerScore, game.isBatFirst ? first : second);
        Place(enemyScore, game.isBatFirst ? second : first);

        string Counted(int number) => isKnown ? $"{number}" : "-";
    }

    static void Place(ScoreLine line, float y) => line.Rect.Position = line.Rect.Position with { Y = y };
}
