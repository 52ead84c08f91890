using Quorvin.Characters;
using Quorvin.Match;

namespace Quorvin.Scene;

/// The player's team lines up small below the score, the captain first, then whoever did most, and shows how it feels.
public sealed class MatchResultCharacters : Component
{
    [Layout] readonly SmallFigure[] figures = [];

    public void Show(Match.Data.Game game)
    {
        var members = game.playerTeam.members.Where(member => member.character != null)
            .OrderByDescending(member => member.id == game.playerTeam.captainId)
            .ThenByDescending(HitsAndRuns).ToArray();
        var (motion, expression) = game.IsWin ? (null, "laugh") : game.IsLose ? ("sit", "sad") : ("wait", "normal");
        figures.Fill(members, (figure, member) => (figure.Motion, figure.Expression, figure.Person) =
            (motion ?? Feelings.JoyOf(member.PlayerCharacter!), expression, PersonIds.Of(member.character!.characterProfileId)));
    }

    static int HitsAndRuns(Match.Data.Member member)
    {
        var day = member.battingHistory.GetResult();
        return day.numOfHits + day.rbi;
    }
}
