using System.Text.Json;
using System.Text.Json.Nodes;
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.LocalServer;

/// The files with which the game plays the tutorial before the player owns anything. They are what a new school gets
/// in the end, so that nothing changes under the player's hands.
public static class CannedTutorial
{
    /// The tutorial shows ten girls: the nine of the first match, and one whom nobody has met yet.
    internal static readonly ulong[] Members = [1, 2, 3, 4, 5, 6, 7, 8, 9, 12];

    /// The records by the names under which the game asks for them, as a server makes them for a school that nobody keeps.
    static readonly Dictionary<string, Func<Call, object>> Records = new()
    {
        ["tutorialPlayerUser"] = c => new PlayerUser { user = Start(c.Content).user },
        ["tutorialPlayerCharactersA"] = Girls,
        ["tutorialPlayerCharactersB"] = Girls,
        ["tutorialPlayerTeamA"] = c => FirstTeam(c.Content),
        ["tutorialPreviousMatchConfirmation1st"] = Taught.FirstRival,
        ["tutorialPlayballA"] = c => WithMoods(Taught.FirstMatch(c)),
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

    /// The nine of the first match.
    internal static PlayerTeam FirstTeam(GameContent content)
    {
        var team = Start(content).order;
        return new() { order = new() { Characters = team.Characters.FindAll(cell => !cell.IsBenchMember).Copies(), CaptainId = team.CaptainId,
            AvailableBench = team.AvailableBench } };
    }

    static NewPlayer Start(GameContent content) => content.Record<NewPlayer>("newplayer");

    static PlayerCharacter Girls(Call c) => new() { characters = Start(c.Content).characters.FindAll(girl => Members.Contains(girl.id)) };

    // The game puts in the moods of the teams as they are: the player's and the rival's.
    static JsonNode WithMoods(MatchStart match)
    {
        var start = JsonSerializer.SerializeToNode(match, GameJson.Options)!;
        var (player, rival) = match.batFirst ? ("batFirstTeam", "fieldFirstTeam") : ("fieldFirstTeam", "batFirstTeam");
        (start[player]!["tide"], start[rival]!["tide"]) = ("tutorial_tide_a_f", "tutorial_tide_a_b");
        return start;
    }
}
