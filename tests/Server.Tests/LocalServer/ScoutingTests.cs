/*
 * Checks the scouting: what a draw costs and brings, when it is offered, how tickets and ties are
 * used up, and whether the published odds are those of the draw itself. Most steps go through HTTP
 * with Draw and the helper properties, which send a new request at each use. Where cards or master
 * tables are needed, the tests read them from the running host, partly within the scope that
 * Rules.Consult opens. Change restarts the server and replaces both host and player, so nothing
 * taken from the earlier host should be used after it. The last two tests cover the orders in
 * which the player names nine girls and other schools let her invite them.
 */
using System.Text.Json.Nodes;
using Quorvin.Model;
using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

public sealed class ScoutingTests : SchoolFixture
{
    /// <summary>
    /// These ids are fixed, while the themes have changing ids above 1000.
    /// </summary>
    const int Everyday = 1, Free = 3, Newcomers = 4, Promise = 6, Rare = 7;

    JsonNode List => player.Send("GET", "/gachas").Body;
    int[] Open => [.. List["gachas"]!.AsArray().Select(gacha => (int)gacha!["id"]!)];
    /// <summary>
    /// The theme depends on the clock. A test that passes days has to keep the number first if it
    /// wants to speak of the same theme later.
    /// </summary>
    int Theme => Open.First(id => id > 1000);
    int Gems => (int)player.Send("GET", "/user").Body["user"]!["freeStar"]!;
    int Girls => player.Send("GET", "/characters").Body["characters"]!.AsArray().Count;

    /// <summary>
    /// Throws if the server lists no points of this kind. Points that have been spent stay listed
    /// with 0, which the test of the full club relies on.
    /// </summary>
    int Ties(int kind) => (int)List["conversions"]!.AsArray().First(points => (int)points!["pointId"]! == kind)!["point"]!;

    (Reason Code, JsonNode Body) Draw(int gacha, int way, int girl = 0)
    {
        // The way is the id of a variation, such as 12 for ten girls of the everyday scouting. The
        // girl stays 0 unless the player chooses one herself.
        var answer = player.Send("POST", $"/gachas/{gacha}/variations", new { id = way, characterId = girl });
        return (answer.Code, answer.Body);
    }

    [Fact]
    public void A_draw_is_paid_and_brings_girls_ties_and_extras()
    {
        // Enough for two draws of ten at 300 gems: 650, 350, 50. The third is refused with
        // NoStars.
        Change("user", "{\"freeStar\":650}");
        int theme = Theme, before = Girls;
        var (code, drawn) = Draw(theme, 1002);
        Assert.Equal((Reason.None, 350, before + 10, 10), (code, Gems, Girls, Ties(theme)));
        Assert.Equal(10, drawn["characters"]!.AsArray().Count);
        Assert.Equal(5, (int)List["memoryPiece"]!["amount"]!);
        Assert.Equal(Reason.None, Draw(Everyday, 12).Code);
        // The refused draw comes first in the tuple, so the number of girls and ties is read after
        // it. There are 20 new girls from two draws, but only 10 ties here, since the other 10
        // belong to the theme.
        Assert.Equal((Reason.NoStars, before + 20, 10), (Draw(Everyday, 12).Code, Girls, Ties(1)));
        Assert.Equal(Reason.NoItems, Draw(Promise, 61, 1010023).Code);
        // A theme five numbers back has ended, so lower numbers are earlier themes.
        Assert.Equal(Reason.ScoutingEnded, Draw(theme - 5, 1002).Code);
    }

    [Fact]
    public void Some_draws_come_once_a_day_or_once_for_all()
    {
        Change("user", "{\"freeStar\":1000}");
        Assert.Equal([Free, Newcomers], Open[..2]);
        Assert.Equal(Reason.None, Draw(Free, 31).Code);
        // The free draw is used up for the day but stays in the list. The newcomers' draw below is
        // gone for good and therefore answers with ScoutingEnded.
        Assert.Equal(Reason.NoDrawLeft, Draw(Free, 31).Code);
        Assert.Equal(Reason.None, Draw(Newcomers, 41).Code);
        Assert.Equal(Reason.ScoutingEnded, Draw(Newcomers, 41).Code);
        Assert.Equal(Free, Open[0]);        // the others don't move while the player is choosing
        Assert.DoesNotContain(Newcomers, Open);
        Pass(1);
        Assert.Equal(Reason.None, Draw(Free, 31).Code);
        Pass(-1); // setting the clock back brings nothing
        Assert.Equal(Reason.NoDrawLeft, Draw(Free, 31).Code);
        Assert.Contains(Free, Open);
        Pass(1); // but the days are counted from there
        // By the calendar this is the day of the second draw again. It is granted all the same,
        // because a day has passed since the clock was set back.
        Assert.Equal(Reason.None, Draw(Free, 31).Code);
    }

    [Fact]
    public void The_first_girl_who_comes_for_free_is_new_and_so_is_the_newcomers_last()
    {
        // Turns cards into girls: several cards of the same girl become one profile.
        HashSet<int> Profiles(IEnumerable<int> cards) => [.. cards.Select(card => Master.Character.Get(card)!.characterProfileId)];
        IEnumerable<int> Cards(JsonNode list) => list.AsArray().Select(card => (int)card!["characterId"]!);
        var known = Profiles(Cards(player.Send("GET", "/characters").Body["characters"]!));
        var turnedDown = Profiles([1280022, 1420012, 1250012, 1530012]);
        // Looks only at the first variation. Without arguments it asks for the R cards in the
        // normal part of the free draw.
        bool Offers(HashSet<int> girls, int gacha = Free, string draw = "normal", string rarity = "r") =>
            Profiles(Cards(player.Send("GET", $"/gachas/{gacha}/lineup").Body["variations"]![0]![draw]![rarity]!)).Overlaps(girls);
        Assert.False(Offers(known));
        // The newcomers' normal draws may bring SSR cards of girls who are already here, but the
        // fixed last one may not.
        Assert.Equal((true, false), (Offers(known, Newcomers, "normal", "ssr"), Offers(known, Newcomers, "fix", "ssr")));
        // The girls who were turned down are kept out of the two beginners' draws only; the
        // everyday scouting has them.
        Assert.Equal((false, false, true), (Offers(turnedDown), Offers(turnedDown, Newcomers), Offers(turnedDown, Everyday)));
        // A girl who has won the first match with her weakest card joins with a better one.
        foreach (string rarity in new[] { "sr", "ssr" })
            Assert.Equal([2, 4, 7], Profiles(Cards(player.Send("GET", $"/gachas/{Newcomers}/lineup").Body["variations"]![0]!["normal"]![rarity]!)).Order());
        // Each of them fills a gap in the line-up of the first day.
        var before = Gaps();
        // The girl who comes now takes a position, so the positions on offer must differ
        // afterwards.
        Assert.Equal(Reason.None, Draw(Free, 31).Code);
        Assert.NotEqual(before, Gaps());
        Pass(1);
        // The rule holds for the first free draw; from the next day known girls are offered too.
        Assert.True(Offers(known));

        // Distinct and sorted, so that two results differ only if the set of positions does.
        string Gaps() => string.Join(' ',
            Cards(player.Send("GET", $"/gachas/{Free}/lineup").Body["variations"]![0]!["normal"]!["r"]!)
                .Select(card => Master.Character.Get(card)!.MainPosition).Distinct().Order());
    }

    /// <summary>
    /// One ticket allows a single draw, four allow one or all four, and thirteen allow one or ten,
    /// the most that can be used together.
    /// </summary>
    [Theory]
    [InlineData(1, "1")]
    [InlineData(4, "1 4")]
    [InlineData(13, "1 10")]
    public void Rare_tickets_can_be_used_together(int tickets, string offered)
    {
        // With two dollar signs single braces are plain JSON, and only double ones insert a value.
        Change("items", $$"""{"items":[{"itemType":{{(int)ItemType.GachaTicket}},"itemId":2,"amount":{{tickets}}}]}""");
        string Offered() => string.Join(' ', List["gachas"]!.AsArray().First(gacha => (int)gacha!["id"]! == Rare)!["variations"]!.AsArray()
            .Select(way => (int)way!["packCount"]!));
        Assert.Equal(offered, Offered());
        // A single ticket has no second way to draw.
        if (tickets < 2) return;
        int girls = Girls;
        Assert.Equal(Reason.None, Draw(Rare, 72).Code);
        Assert.Equal(girls + Math.Min(tickets, 10), Girls);
        // Of 13 tickets 3 are left and can again be used together. Of 4 none is left, and the
        // single draw is still listed.
        Assert.Equal(tickets > 10 ? "1 3" : "1", Offered());
    }

    /// <summary>
    /// The drawn card is 1010023. Owning the lower form 1010022 leaves it new; owning 1010024 means
    /// that the player has already had it.
    /// </summary>
    [Theory]
    [InlineData(1010022, true)]
    [InlineData(1010024, false)]        // the drawn card after its awakening
    public void Only_a_form_that_the_player_never_had_is_new_and_brings_darumas(int own, bool isNew)
    {
        const ulong Own = 900;
        Model.Character card;
        using (host.Server.Content.Rules.Consult()) card = Manager.Master.Character.Get(own)!.CreateCharacter(1);
        // The id has to agree with the number in the name of the record below.
        card.id = Own;
        Change($"card/{Own:D10}", GameJson.Write(card));
        Change("items", $$"""{"items":[{"itemType":{{(int)ItemType.GachaTicket}},"itemId":4,"amount":1}]}""");
        int before = Darumas();
        var drawn = Draw(Promise, 61, 1010023).Body;
        Assert.Equal(isNew, (bool)drawn["characters"]![0]!["isNew"]!);
        int told = drawn["freebies"]!.AsArray().Sum(extra => (int)extra!["amount"]!);
        // The darumas in the answer must be the ones that reach the store: some for a new form,
        // none for a known one.
        Assert.Equal((isNew, told), (told > 0, Darumas() - before));

        int Darumas() => player.Send("GET", "/character/materials").Body["materials"]!.AsArray().Sum(stack => (int)stack!["amount"]!);
    }

    [Fact]
    public void A_full_club_keeps_its_gems()
    {
        int most = host.Server.Content.Constants.user.characterCapacity.max;
        // Pays for 100 draws of ten, so that room and not gems ends the loop.
        Change("user", "{\"freeStar\":30000}");
        while (Girls + 10 <= most) Assert.Equal(Reason.None, Draw(Everyday, 12).Code);
        int gems = Gems;
        // A draw of ten needs ten free places, so it is refused even if a few are left. Gems is
        // read after the attempt, as tuples are evaluated from left to right.
        Assert.Equal((Reason.RosterFull, gems), (Draw(Everyday, 12).Code, Gems));
        Assert.Equal(200, Ties(1)); // the highest possible number
        // The exchange doesn't need any free room.
        int girls = Girls;
        Assert.Equal(Reason.None, player.Send("PUT", "/gacha/points/1/conversions/1010023", new { amount = 1 }).Code);
        // One girl costs all 200 ties, and she comes although the club couldn't take another ten.
        Assert.Equal((girls + 1, 0), (Girls, Ties(1)));
        Assert.Equal(Reason.NoItems, player.Send("PUT", "/gacha/points/1/conversions/1010023", new { amount = 1 }).Code);
    }

    [Fact]
    public void Ties_outlive_their_theme_for_a_week_and_become_souvenirs()
    {
        int theme = Theme;
        // The space between the last braces is needed: two closing braces together would be read
        // as the end of an inserted value.
        Change("scouting", $$"""{"ties":{"{{theme}}":130,"{{theme - 1}}":40} }""");
        Assert.Empty(List["remainderConversions"]!.AsArray());
        Pass(14);
        var left = GameJson.Read<PlayerGacha>(player.Send("GET", "/gachas").Text)!.remainderConversions;
        // After two weeks the earlier theme's ties can only be turned into souvenirs, while those
        // of the later one can still be exchanged.
        Assert.Equal([(theme - 1, RemainderConversion.Status.OutOfPeriod), (theme, RemainderConversion.Status.InPeriod)],
            left.Select(points => ((int)points.pointId, points.status)).Order());
        var offers = player.Send("GET", $"/gacha/points/{theme}/conversions").Body["pointConversions"]!.AsArray();
        Assert.Equal(3, offers.Count);
        // Costs 100 of the 130 ties, which leaves 30.
        Assert.Equal(Reason.None, player.Send("PUT", $"/gacha/points/{theme}/conversions/{offers[0]!["id"]}", new { amount = 1 }).Code);
        Assert.Equal(30, (int)player.Send("POST", $"/gacha/points/{theme}/remainder_conversions").Body["memoryPiece"]!["amount"]!);
        // The amount is the total in store: 30 from before and 40 from the earlier theme.
        Assert.Equal(70, (int)player.Send("POST", $"/gacha/points/{theme - 1}/remainder_conversions").Body["memoryPiece"]!["amount"]!);
        Assert.Equal(Reason.NotPossible, player.Send("POST", $"/gacha/points/{theme}/remainder_conversions").Code);
        Assert.Equal(Reason.Ended, player.Send("GET", "/gacha/points/99/conversions").Code);
    }

    [Fact]
    public void What_the_odds_say_is_what_is_drawn()
    {
        const int Draws = 100_000;
        // The lineups are fetched as the player sees them, and the same objects are then given to
        // the code that draws.
        var lineups = Open.ToDictionary(id => id, id => GameJson.Read<GachaLineup>(player.Send("GET", $"/gachas/{id}/lineup").Text)!);
        using var rules = host.Server.Content.Rules.Consult();
        // A fixed seed makes the result the same in each run.
        var random = new Random(5);
        foreach (var (id, lineup) in lineups)
            foreach (var way in lineup.variations)
                foreach (var odds in new[] { way.normal, way.fix }.OfType<GachaFixCharacterProbability>())
                {
                    var all = odds.GetLineupList();
                    // Here the player chooses the girl, so each has 100 percent and the sum would
                    // mean nothing.
                    if (id == Promise)
                    {
                        Assert.All(all, girl => Assert.Equal(100, girl.probability));
                        continue;
                    }
                    Assert.Equal(100, all.Sum(girl => girl.probability), 0.001);
                    var drawn = new Dictionary<int, int>();
                    for (int i = 0; i < Draws; i++) 
                    {
                        int girl = ScoutOdds.Draw(odds, random);
                        drawn[girl] = drawn.GetValueOrDefault(girl) + 1;
                    }
                    // Five standard deviations.
                    Assert.All(all, girl =>
                    {
                        // The root of the expected number serves as the deviation. At 1 percent
                        // 1000 are expected and about 841 to 1159 allowed. The extra 1 leaves room
                        // where hardly any are expected, and a girl who was never drawn counts as
                        // 0.
                        double expected = Draws * girl.probability / 100.0;
                        Assert.InRange(drawn.GetValueOrDefault(girl.characterId), expected - 5 * Math.Sqrt(expected) - 1,
                            expected + 5 * Math.Sqrt(expected) + 1);
                    });
                }
    }

    [Fact]
    public void A_card_of_the_players_own_comes_with_its_skills_but_begins_like_all_others()
    {
        int order = (int)player.Send("GET", "/assortment_orders/my_order").Body["myOrder"]!["assortmentOrderId"]!;
        const ulong Own = 900;
        int[] nine;
        Model.Character card;
        using (host.Server.Content.Rules.Consult())
        {
            var candidates = Manager.Master.AssortmentOrderCharacter.Where(row => row.assortmentOrderId == order)
                .Select(row => Manager.Master.Character.Get(row.characterId)!).ToList();
            // Takes a card for each position in the order of Positions, because the server refuses
            // the nine in another order.
            nine = [.. AssortmentLineupBuilder.Positions.Select(position =>
                candidates.First(card => MasterAssortmentOrderCharacterController.IsMatchPosition(card.thumbnailPrimaryPosition, position)).id)];
            // Made with 60, so that the level 1 in the answer can't come from the card itself.
            card = Manager.Master.Character.Get(nine[0])!.CreateCharacter(60);
            (card.id, card.skills) = (Own, [.. card.InbornSkills, new() { skillId = AssortmentLineupBuilder.TakeoverableSkills(card).First(), active = true }]);
        }
        int[] skills = [.. card.skills.Select(skill => skill.skillId)];
        Change($"card/{Own:D10}", GameJson.Write(card));

        // Only the first wish points to a card of the player's own; 0 means that there is none.
        var wishes = nine.Select((id, i) => new { characterId = id, userCharacterId = i == 0 ? Own : 0, level = 1, orderNum = i });
        Assert.Equal(Reason.None, player.Send("POST", "/assortment_orders/update_my_order", new { order = wishes }).Code);
        int school = (int)player.Send("GET", "/assortment_orders/friendship_order").Body["friendshipOrder"]![0]!["friendId"]!;
        var girls = player.Send("GET", $"/assortment_orders/friendship_order_detail/{school}").Body["assortmentOrder"]![0]!["characters"]!.AsArray();
        Assert.Equal((true, 1), ((bool)girls[0]!["isUserCharacter"]!, (int)girls[0]!["level"]!));
        // The learned skill must be there as well as the inborn ones, in the same order.
        Assert.Equal(skills, girls[0]!["skills"]!.AsArray().Select(skill => (int)skill!["skillId"]!));
        Assert.All(girls.Skip(1), girl => Assert.Equal((false, 1), ((bool)girl!["isUserCharacter"]!, (int)girl["level"]!)));
    }

    [Fact]
    public void Other_schools_let_the_player_invite_the_nine_of_her_dreams()
    {
        JsonNode Mine() => player.Send("GET", "/assortment_orders/my_order").Body;
        var candidates = host.Server.Content.Table<Model.Master.AssortmentOrderCharacter>()
            .Where(row => row.assortmentOrderId == (int)Mine()["myOrder"]!["assortmentOrderId"]!).ToList();
        int[] nine = [.. AssortmentLineupBuilder.Positions.Select(position => candidates.First(row =>
            MasterAssortmentOrderCharacterController.IsMatchPosition(host.Server.Content.Table<Model.Master.Character>()
                .Get(row.characterId)!.thumbnailPrimaryPosition, position)).characterId)];
        // Sends the girls in the given order with their index as the place. The level of 99 is
        // only a wish.
        Reason Wish(IEnumerable<int> girls) =>
            player.Send("POST", "/assortment_orders/update_my_order",
                new { order = girls.Select((id, i) => new { characterId = id, userCharacterId = 0, level = 99, orderNum = i }) }).Code;

        // The same nine girls are refused when they don't stand in the order of the positions.
        Assert.Equal(Reason.NotPossible, Wish(nine.Reverse()));
        Assert.Equal(Reason.NotPossible, Wish(nine[..8]));
        // One first choice and three changes are accepted, the fifth request isn't. The two
        // refused attempts above haven't used up a change either.
        Reason[] answers = [.. Enumerable.Range(0, 5).Select(_ => Wish(nine))];
        Assert.Equal([Reason.None, Reason.None, Reason.None, Reason.None, Reason.NotPossible], answers); // the first nine didn't use up any change

        var schools = player.Send("GET", "/assortment_orders/friendship_order").Body["friendshipOrder"]!.AsArray();
        Assert.Equal(5, schools.Count);
        Assert.Equal(nine, schools[0]!["characters"]!.AsArray().Select(slot => (int)slot!["character"]!["characterId"]!));
        Assert.Equal(3, schools[1]!["characters"]!.AsArray().Count(slot => (bool)slot!["character"]!["isUserCharacter"]!));
        // Three invitations are possible with one school, and they bring three different girls of
        // the nine.
        int[] invited = [.. Enumerable.Range(0, 3)
            .Select(_ => (int)player.Send("POST", $"/assortment_orders/lottery/{schools[0]!["friendId"]}").Body["character"]!["characterId"]!)];
        Assert.Subset(nine.ToHashSet(), invited.ToHashSet());
        Assert.Distinct(invited);
        Assert.Equal(Reason.NoDrawLeft, player.Send("POST", $"/assortment_orders/lottery/{schools[0]!["friendId"]}").Code);
        Pass(10);
        Assert.Equal(Reason.ScoutingEnded, player.Send("GET", "/assortment_orders/my_order").Code);
        // 30 days after the beginning another order is open, and the wishes of the earlier one
        // aren't carried over.
        Pass(20);
        Assert.Empty(Mine()["characters"]!.AsArray());
    }
}
