using System.Text.Json.Nodes;
using Quorvin.Model;

namespace Quorvin.LocalServer;

/// What the lessons show is the school's own, and comes once.
public sealed class TutorialServerTests : ServerFixture
{
    const int Mio = 1020010, Awakened = 1020011;

    static JsonObject[] Cards(Visitor player) => [.. player.Send("GET", "/characters").Body["characters"]!.AsArray().Select(card => card!.AsObject())];

    static void Pass(Visitor player, params int[] steps)
    {
        foreach (int step in steps) Assert.Equal(Reason.None, player.Send("PATCH", "/tutorial", new { progress = step }).Code);
    }

    [Theory]
    [InlineData(90, 100)]
    [InlineData(90, 90, 70, 80, 90, 100, 100)]      // thrown out at the result, and once more behind the awakening
    [InlineData(100)]
    public void The_match_and_the_awakening_of_the_tutorial_are_booked_once(params int[] steps)
    {
        using var player = Enter();
        int girls = Cards(player).Length;
        Pass(player, steps);
        var mio = Assert.Single(Cards(player), card => (int)card["characterId"]! is Mio or Awakened);
        Assert.Equal((Awakened, 1, girls), ((int)mio["characterId"]!, (int)mio["awakedCount"]!, Cards(player).Length));

        var shown = JsonNode.Parse(File.ReadAllText(Path.Combine(GameServer.FindAssets(), "ja", "data", "tutorial", "tutorialGameSetB.json")))!["user"]!;
        var user = player.Send("GET", "/user").Body["user"]!;
        Assert.Equal(($"{shown["freeStar"]}", $"{shown["youthPoint"]}", $"{shown["act"]}"), ($"{user["freeStar"]}", $"{user["youthPoint"]}", $"{user["act"]}"));
        Assert.True((int)user["clubBudget"]! < (int)shown["clubBudget"]!);
        Assert.Contains(player.Send("GET", "/orivelle_stairs/chapters/1001101").Body["stages"]!.AsArray(), stage => $"{stage!["stageId"]}" == "1001101102"
            && (int)stage["state"]! == 0);
        Assert.DoesNotContain(player.Send("GET", "/character/materials").Body["materials"]!.AsArray(), stack => (int)stack!["characterId"]! == 2000033
            && (int)stack["amount"]! > 0);

        // She has won both matches of the evening.
        var sheet = player.Send("GET", "/mission_sheets/?category=5").Body["missionSheets"]!.AsArray().First(sheet => (int)sheet!["id"]! == 501)!;
        Assert.Equal(2, (int)sheet["missions"]!.AsArray().First(mission => (int)mission!["id"]! == 50105)!["progress"]!);
    }

    [Fact]
    public void What_the_match_brings_is_just_what_the_girl_needs()
    {
        using var player = Enter();
        Pass(player, 90);
        var card = Assert.Single(Cards(player), card => (int)card["characterId"]! == Mio);
        var content = new GameContent(GameServer.FindAssets(), "ja");
        using var rules = content.Rules.Consult();
        var mio = GameJson.Read<Character>(card.ToJsonString())!;
        List<CharacterMaterial> found =
            [.. Master.OrivelleStairsGameStageFirstWinReward.Where(reward => reward is { gameStageId: 1001101101, giftableType: "Character" })
                .Select(reward => new CharacterMaterial { characterId = reward.giftableId, amount = reward.quantity })];
        Assert.Equal(mio.GetTotalExpLevelAt(mio.GetMaxLevel()) - mio.exp, new Training(mio, [], found, null).Experience);
    }

    [Theory]
    [InlineData("tutorialPlayerTeamA", 9)]
    [InlineData("tutorialPlayerTeamB", 10)]
    [InlineData("tutorialPlayerTeamBComposed", 10)]
    public void Nobody_stands_in_a_line_up_of_the_tutorial_twice(string file, int players)
    {
        string shown = File.ReadAllText(Path.Combine(GameServer.FindAssets(), "ja", "data", "tutorial", $"{file}.json"));
        var team = GameJson.Read<PlayerTeam>(shown)!.order!.Characters;
        Assert.Equal((players, players), (team.Select(cell => cell.id).Distinct().Count(), team.Select(cell => cell.battingOrder).Distinct().Count()));
        Assert.Equal(players, team.Count);
    }

    /// With the awakened shortstop in the team, too.
    [Theory]
    [InlineData(1400012, Position.Index.ShortStop)]
    [InlineData(1210012, Position.Index.Second)]
    [InlineData(1250012, Position.Index.First)]
    [InlineData(1150012, Position.Index.Pitcher)]
    public void The_girl_who_was_chosen_plays_the_next_match_at_her_own_position(int chosen, Position.Index place)
    {
        using var player = Enter();
        Pass(player, 90, 100);
        Assert.Equal(Reason.None, player.Send("PATCH", "/tutorial", new { progress = 120, character_id = chosen }).Code);
        var cards = Cards(player);
        var team = GameJson.Read<PlayerTeam>(player.Send("GET", "/order").Text)!.order!.Characters;
        var newcomer = cards.First(card => (int)card["characterId"]! == chosen);
        Assert.True((int)newcomer["level"]! > 20, "She is no stronger than those who are there");
        Assert.Equal(place, team.Find(cell => cell.id == (ulong)newcomer["id"]!)!.Position);
        Assert.Equal(Reason.None, player.Send("POST", "/orivelle_stairs/game_stages/1001101102/playball").Code);
    }

    /// When they began, she had more to learn, and the match brought other darumas.
    [Theory]
    [InlineData(30, "false")]
    [InlineData(80, "false")]
    [InlineData(90, "true")]
    public void Schools_that_began_with_older_lessons_go_on(int step, string matchWon)
    {
        using var player = Enter();
        host.Dispose();
        SchoolFile.Change(folder, "tutorial", $$$"""{"tutorial":{"progress":{{{step}}}},"matchWon":{{{matchWon}}}}""");
        SchoolFile.Change(folder, "card/3", """{"level":6,"exp":227}""");
        if (step == 90) SchoolFile.Change(folder, "materials", """{"materials":[{"id":5,"characterId":2000032,"amount":1}]}""");
        host = Start();
        using var later = LogIn(player.Identifier);
        Pass(later, 90, 100, 999);
        Assert.Contains(Cards(later), card => (int)card["characterId"]! == Awakened);
        Assert.All(later.Send("GET", "/character/materials").Body["materials"]!.AsArray(), stack => Assert.True((int)stack!["amount"]! >= 0));
    }

    /// They came there when there was nothing to learn on the way.
    [Theory]
    [InlineData(100)]
    [InlineData(120)]
    public void Schools_that_were_further_get_nothing_of_it(int step)
    {
        using var player = Enter();
        host.Dispose();
        SchoolFile.Change(folder, "tutorial", $$$"""{"tutorial":{"progress":{{{step}}}}}""");
        host = Start();
        using var later = LogIn(player.Identifier);
        string before = later.Send("GET", "/user").Text;
        Pass(later, 100, 90, 999);
        Assert.Equal(before, later.Send("GET", "/user").Text);
        Assert.Contains(Cards(later), card => (int)card["characterId"]! == Mio);
    }
}
