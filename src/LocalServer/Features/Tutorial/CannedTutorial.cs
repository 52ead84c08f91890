using System.Text.Json;
using System.Text.Json.Nodes;
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.LocalServer;

/// The data with which the game plays the tutorial before the player has her own. A new school
/// gets the same cards at the end, so that nothing changes for the player.
public static class CannedTutorial
{
    /// The ten girls of the tutorial: the nine of the first match, and a new one.
    internal static readonly ulong[] Members = [1, 2, 3, 4, 5, 6, 7, 8, 9, 12];

    /// The records by the names under which the game requests them, created by a server with a temporary school.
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

    /// The profile ids of both sides in the first match, whose voices are needed.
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

    static NewPlayer Start(GameContent content) => content.Record<NewPlayer>();

    static PlayerCharacter Girls(Call c) => new() { characters = Start(c.Content).characters.FindAll(girl => Members.Contains(girl.id)) };

    // The game inserts the current momentum of the player's team and of the opponents.
    static JsonNode WithMoods(MatchStart match)
    {
        var start = JsonSerializer.SerializeToNode(match, GameJson.Options)!;
        var (player, rival) = match.batFirst ? ("batFirstTeam", "fieldFirstTeam") : ("fieldFirstTeam", "batFirstTeam");
        (start[player]!["tide"], start[rival]!["tide"]) = ("tutorial_tide_a_f", "tutorial_tide_a_b");
        return start;
    }
}
