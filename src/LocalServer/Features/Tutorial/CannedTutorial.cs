using Quorvin.Model.Master;
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.LocalServer;

/// The files with which the game plays the tutorial before the player owns anything. They are what a new school gets
/// in the end, so that nothing changes under the player's hands.
public static class CannedTutorial
{
    // The tutorial shows ten girls: the starters and one on the bench.
    static readonly ulong[] Members = [1, 2, 3, 4, 5, 6, 7, 8, 9, 11];

    /// The records by the names under which the game asks for them.
    public static readonly IReadOnlyDictionary<string, Func<GameContent, object>> Files = new Dictionary<string, Func<GameContent, object>>
    {
        ["tutorialPlayerUser"] = content => new PlayerUser { user = Start(content).user },
        ["tutorialPlayerCharactersA"] = Girls,
        ["tutorialPlayerCharactersB"] = Girls,
        ["tutorialPlayerTeamA"] = Team,
        ["tutorialPlayerTeamB"] = Unsorted,
        ["tutorialPlayerTeamBComposed"] = Team,
        ["tutorialPreviousMatchConfirmation1st"] = content =>
            Fixtures.Detail(content, Master.OrivelleStairsGameStage.Get(content.Constants.orivelleStairs.tutorialStageId)!),
    };

    static NewPlayer Start(GameContent content) => content.Record<NewPlayer>("newplayer");

    static PlayerCharacter Girls(GameContent content) => new() { characters = Start(content).characters.FindAll(girl => Members.Contains(girl.id)) };

    // The line-up with which the player is shown how to get a better one: two starters stand in each other's places.
    static PlayerTeam Unsorted(GameContent content)
    {
        var team = Team(content);
        var (shortstop, right) = (On(Position.Index.ShortStop), On(Position.Index.Right));
        (shortstop.position, right.position) = (right.position, shortstop.position);
        return team;

        TeamCharacter On(Position.Index position) => team.order!.Characters.Find(cell => cell.Position == position)!;
    }

    static PlayerTeam Team(GameContent content)
    {
        var team = Start(content).order;
        return new() { order = new() { Characters = team.Characters.FindAll(place => Members.Contains(place.id)).Copies(), CaptainId = team.CaptainId, AvailableBench = team.AvailableBench } };
    }
}
