using Quorvin.Characters;

namespace Quorvin.Scene;

/// The player's team lines up small below the score, the captain first, then whoever did most, and shows how it feels.
public sealed class MatchResultCharacters : Component
{
    static readonly string[] Joys = ["cheer", "jump", "stretch", "bench"];

    [Layout] readonly SmallFigure[] figures = [];

    public void Show(Match.Data.Game game)
    {
        var members = game.playerTeam.members.Where(member => member.character != null)
            .OrderByDescending(member => member.id == game.playerTeam.captainId)
            .ThenByDescending(HitsAndRuns).ToArray();
        var (motions, expression) = game.IsWin ? (Joys, "laugh") : game.IsLose ? (["sit"], "sad") : (["wait"], "normal");
        figures.Fill([.. members.Index()], (figure, at) => (figure.Motion, figure.Expression, figure.Person) =
            (motions[at.Index % motions.Length], expression, PersonIds.Of(at.Item.character!.characterProfileId)));
    }

    static int HitsAndRuns(Match.Data.Member member)
    {
        var day = member.battingHistory.GetResult();
        return day.numOfHits + day.rbi;
    }
}
