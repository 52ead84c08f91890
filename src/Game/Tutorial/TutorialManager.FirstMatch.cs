using Quorvin.Match.Data;

namespace Quorvin.Tutorial;

// The first match ends in a film, with a runner on second and a tied score.
public sealed partial class TutorialManager
{
    const int OwnRuns = 5, RivalRuns = 4;

    /// The standard ending. Null without the data of the tutorial.
    /// <param name="played">The actual match, if it was played since the game was started.</param>
    public Game? GetFirstEnding(List<Inning> played)
    {
        if (!LendTeam(TutorialDedicatedData.Type.PlayerCharactersA, TutorialDedicatedData.Type.PlayerOrderA)
            || Find<MatchDetail>(TutorialDedicatedData.Type.PreviousMatchConfirmation1st) is not { } detail) return null;
        var (rival, player) = (detail.GetOpponentMatchConfirmationUser(), new MatchConfirmationUser());
        player.SetMyOrivelleMatchData(rival.batFirst);
        var match = new Game { stadiumId = detail.stadiumId, weather = detail.weather, playerScore = OwnRuns, rivalScore = RivalRuns };
        match.innings.AddRange(played);
        match.SetRivalTeam(rival);
        match.SetPlayerTeam(player);
        return match;
    }
}
