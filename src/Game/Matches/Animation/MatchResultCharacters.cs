using Quorvin.Characters;

namespace Quorvin.Scene;

/// The player's team lines up small below the score, the captain first, and shows how it feels.
public sealed class MatchResultCharacters : Component
{
    [Layout] readonly SmallFigure[] figures = [];

    public void Show(Match.Data.Game game)
    {
        var members = game.playerTeam.members.Where(member => member.character != null)
            .OrderByDescending(member => member.id == game.playerTeam.captainId).ToArray();
        var (motion, expression) = game.IsWin ? ("cheer", "laugh") : game.IsLose ? ("sit", "sad") : ("wait", "normal");
        figures.Fill(members, (figure, member) =>
            (figure.Motion, figure.Expression, figure.Person) = (motion, expression, PersonIds.Of(member.character!.characterProfileId)));
    }
}
