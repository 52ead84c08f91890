using System.Text.Json;
using System.Text.Json.Nodes;
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.LocalServer;

/// The files with which the game plays the tutorial before the player owns anything. They are what a new school gets
/// in the end, so that nothing changes under the player's hands.
public static class CannedTutorial
{
    /// The tutorial shows ten girls: the starters and one whom nobody has met yet. She sits on the bench.
    internal static readonly ulong[] Members = [1, 2, 3, 4, 5, 6, 7, 8, 9, 12];

    /// The records by the names under which the game asks for them, as a server makes them for a school that nobody keeps.
    static readonly Dictionary<string, Func<Call, object>> Records = new()
    {
        ["tutorialPlayerUser"] = c => new PlayerUser { user = Start(c.Content).user },
        ["tutorialPlayerCharactersA"] = Girls,
        ["tutorialPlayerCharactersB"] = Girls,
        ["tutorialPlayerTeamA"] = c => TeamOf(c.Content),
        ["tutorialPlayerTeamB"] = Unsorted,
        ["tutorialPlayerTeamBComposed"] = c => TeamOf(c.Content, withBench: true),
        ["tutorialPreviousMatchConfirmation1st"] = Taught.FirstRival,
        ["tutorialPlayballA"] = c => WithMoods(Taught.FirstMatch(c), "tutorial_tide_a"),
        ["tutorialPlayballB"] = c => WithMoods(Taught.SecondMatch(c), "tutorial_tide_b"),
        ["tutorialGameSetB"] = Settled,
        ["tutorialPlayerGacha"] = c => new PlayerGacha { gachas = [Taught.PlanOf(c).scouting] },
    };

    public static IEnumerable<string> Files => Records.Keys;

    public static byte[] Make(GameServer server, string file)
    {
        using var rules = server.Content.Rules.Consult();
        return GameJson.WriteBytes(Records[file](server.Rehearse()));
    }

    /// Whose voices are heard in the first match: the profiles of both sides.
    public static int[] VoicesOfFirstMatch(GameServer server)
    {
        using var rules = server.Content.Rules.Consult();
        var match = Taught.FirstMatch(server.Rehearse());
        return [.. match.batFirstTeam.order.characters.Concat(match.fieldFirstTeam.order.characters)
            .Select(member => Master.Character.Get(member.characterId)!.characterProfileId)];
    }

    /// The line-up of the nine. The tenth comes with the others who join.
    internal static PlayerTeam TeamOf(GameContent content, bool withBench = false)
    {
        var team = Start(content).order;
        var girls = team.Characters.FindAll(place => Members.Contains(place.id) && (withBench || place.position != 0)).Copies();
        return new()
        {
            order = new()
            {
                Characters = girls,
                CaptainId = team.CaptainId,
                AvailableBench = team.AvailableBench,
            },
        };
    }

    static NewPlayer Start(GameContent content) => content.Record<NewPlayer>("newplayer");

    static PlayerCharacter Girls(Call c) => new() { characters = Start(c.Content).characters.FindAll(girl => Members.Contains(girl.id)) };

    // The line-up with which the player is shown how to get a better one: two starters stand in each other's places.
    static PlayerTeam Unsorted(Call c)
    {
        var team = TeamOf(c.Content, withBench: true);
        var (shortstop, right) = (On(Position.Index.ShortStop), On(Position.Index.Right));
        (shortstop.position, right.position) = (right.position, shortstop.position);
        return team;

        TeamCharacter On(Position.Index position) => team.order!.Characters.Find(cell => cell.Position == position)!;
    }

    static Model.Match Settled(Call c)
    {
        var won = Taught.WinMatch(c)!;
        return new() { user = won.User, match = new() { result = won.Result, inningScores = Taught.Replay(c, Taught.SecondMatch(c)).InningScore } };
    }

    // The game puts in the moods of the teams as they are: the player's and the rival's.
    static JsonNode WithMoods(MatchStart match, string mark)
    {
        var start = JsonSerializer.SerializeToNode(match, GameJson.Options)!;
        var (player, rival) = match.batFirst ? ("batFirstTeam", "fieldFirstTeam") : ("fieldFirstTeam", "batFirstTeam");
        (start[player]!["tide"], start[rival]!["tide"]) = ($"{mark}_f", $"{mark}_b");
        return start;
    }
}
