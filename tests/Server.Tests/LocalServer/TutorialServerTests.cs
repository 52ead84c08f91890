/*
 * Drives a local server through requests and checks what the steps of the tutorial leave in a
 * school's records: mission progress, cards and the line-up. A test enters as a visitor, moves on
 * with PATCH /tutorial and reads the outcome back with GET requests. Two tests hold shipped data
 * against the rules instead, namely the rewards of the first stage and the line-up file of the
 * first match. The order of steps matters, because 110 books the match and 120 then changes the
 * team.
 */
using Quorvin.Model;
using System.Text.Json.Nodes;

namespace Quorvin.LocalServer;

/// The server uses the school's own data for the first evening, and each part of it happens only once.
public sealed class TutorialServerTests : ServerFixture
{
    /// <summary>
    /// The three names stand for values of characterId, which differ from the ids in a line-up;
    /// IdOf below translates between them.
    /// </summary>
    const int Mio = 1020010, Ann = 1050011, Natsume = 1060011, Learnt = 100;

    static JsonObject[] Cards(Visitor player) => [.. player.Send("GET", "/characters").Body["characters"]!.AsArray().Select(card => card!.AsObject())];

    /// <summary>
    /// Sends the steps one by one and ends the test at the first that is refused, so later steps
    /// can rely on the earlier ones.
    /// </summary>
    static void Pass(Visitor player, params int[] steps)
    {
        foreach (int step in steps) Assert.Equal(Reason.None, player.Send("PATCH", "/tutorial", new { progress = step }).Code);
    }

    /// Schools from before the first evening was shortened have it in their records.
    [Theory]
    [InlineData(0, false, 1)]
    [InlineData(80, false, 1)]
    [InlineData(90, true, 0)]
    public void The_first_match_is_booked_once(int begun, bool isBooked, int wins)
    {
        using var player = Enter();
        host.Dispose();
        // With three dollar signs, single braces stay JSON and triple ones insert a value. The
        // bool is spelled out because C# would print "True", which JSON doesn't know.
        SchoolFile.Change(folder, "tutorial", $$$"""{"tutorial":{"progress":{{{begun}}}},"matchWon":{{{(isBooked ? "true" : "false")}}}}""");
        host = Start();
        using var later = LogIn(player.Identifier);
        // The repeated step has to be accepted but must not count again: a record at 80 without
        // the win ends at 1, not 2. One where the win is already noted stays at 0.
        Pass(later, 110, 110);
        var sheet = later.Send("GET", "/mission_sheets/?category=5").Body["missionSheets"]!.AsArray().First(sheet => (int)sheet!["id"]! == 501)!;
        Assert.Equal(wins, (int)sheet["missions"]!.AsArray().First(mission => (int)mission!["id"]! == 50105)!["progress"]!);
    }

    /// Includes what she learns in the match itself, so that the next step for her is an awakening.
    [Fact]
    public void What_the_first_stage_brings_is_just_what_a_girl_needs()
    {
        using var player = Enter();
        var card = Assert.Single(Cards(player), card => (int)card["characterId"]! == Mio);
        var content = new GameContent(GameServer.FindAssets(), "ja");
        using var rules = content.Rules.Consult();
        var mio = GameJson.Read<Character>(card.ToJsonString())!;
        // Turns the character rewards of the stage into training materials, the form in which
        // Training adds up experience.
        List<CharacterMaterial> found =
            [.. Master.OrivelleStairsGameStageFirstWinReward.Where(reward => reward is { gameStageId: 1001101101, giftableType: "Character" })
                .Select(reward => new CharacterMaterial { characterId = reward.giftableId, amount = reward.quantity })];
        // An exact match is wanted, so a reward too many fails just as one too few does.
        Assert.Equal(mio.GetTotalExpLevelAt(mio.GetMaxLevel()) - mio.exp, new Training(mio, [], found, null).Experience + Learnt);
    }

    [Fact]
    public void Nobody_stands_in_the_line_up_of_the_first_match_twice()
    {
        string shown = File.ReadAllText(Path.Combine(GameServer.FindAssets(), "ja", "data", "tutorial", "tutorialPlayerTeamA.json"));
        var team = GameJson.Read<PlayerTeam>(shown)!.order!.Characters;
        // A card listed twice would give (9, 8, 9), and two girls with one place in the batting
        // order (9, 9, 8).
        Assert.Equal((9, 9, 9), (team.Count, team.Select(cell => cell.id).Distinct().Count(), team.Select(cell => cell.battingOrder).Distinct().Count()));
    }

    [Theory]
    [InlineData(1280022, Natsume)]
    [InlineData(1420012, Ann)]
    [InlineData(1250012, Ann)]
    [InlineData(1530012, Natsume)]
    public void The_girl_who_was_chosen_replaces_one_without_a_hit_in_the_first_match_and_nobody_else_moves(int chosen, int rests)
    {
        using var player = Enter();
        Pass(player, 110);
        // Taken after step 110 and before step 120, so the comparison shows what the choice alone
        // has changed.
        var before = Team();
        Assert.Equal(Reason.None, player.Send("PATCH", "/tutorial", new { progress = 120, character_id = chosen }).Code);
        var cards = Cards(player);
        var team = Team();
        var newcomer = cards.First(card => (int)card["characterId"]! == chosen);
        Assert.True((int)newcomer["level"]! > 20, "She is no stronger than those who are there");
        ulong IdOf(int card) => (ulong)cards.First(one => (int)one["characterId"]! == card)["id"]!;
        // The expected places are the old ones with one id exchanged. If anybody else changed
        // position, a pair would differ.
        Assert.Equal(Places(before).Select(place => (place.Position, place.Id == IdOf(rests) ? IdOf(chosen) : place.Id)), Places(team));
        Assert.Contains(team, cell => cell.IsBenchMember && cell.id == IdOf(rests));
        Assert.Equal(Reason.None, player.Send("POST", "/orivelle_stairs/game_stages/1001101101/playball").Code);

        // Sorting by position keeps the order of the list in the answer out of the comparison.
        static IEnumerable<(Position.Index Position, ulong Id)> Places(List<TeamCharacter> team) =>
            team.Where(cell => cell.IsStartingMember).OrderBy(cell => cell.Position).Select(cell => (cell.Position, cell.id));

        List<TeamCharacter> Team() => GameJson.Read<PlayerTeam>(player.Send("GET", "/order").Text)!.order!.Characters;
    }
}
