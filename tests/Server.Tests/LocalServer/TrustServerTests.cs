/*
 * Checks how trust between the player and a girl grows, who may support her on her board and which
 * skills the supporters' points allow. Most tests put her at a certain step with Stands, send
 * requests as the player and read her profile again. Places open with her rank and level,
 * supporters on open places bring points, and skills use those points up, so a test for skills has
 * to set up the first two as well.
 */
using System.Text.Json.Nodes;

namespace Quorvin.LocalServer;

/// How the server handles trust: steps are paid for once, supporters must be allowed, and points must cover the skills.
public sealed class TrustServerTests : SchoolFixture
{
    // Her board: place 51 opens at 1-3 (1 point) and 52 at 2-2 (2 points) for her own skills, and 53 at 2-5 (2 points) for
    // captain skills.
    const int Girl = 5, Outsider = 20;

    /// <summary>
    /// More is added behind the points as raw JSON, so it has to begin with a comma.
    /// </summary>
    void Stands(int rank, int level, int points = 0, string more = "") =>
        Change("profiles",
            $$"""{"characterProfiles":[{"characterProfileId":5,"trustRank":{{rank}},"trustLevel":{{level}},"trustPoint":{{points}}{{more}}}]}""");

    /// <summary>
    /// A step's number is made of group, rank and level: group 1, rank 2, level 2 is 122. Group 1
    /// is hers.
    /// </summary>
    Visitor.Answer Grow(int rank, int level, int group = 1) =>
        player.Send("POST", $"/character_profiles/{Girl}/grow", $$"""{"trust_growth_curve_id":{{group * 100 + rank * 10 + level}}}""");

    /// <summary>
    /// Attaches as the player does, without isFilledByGame. Tests for the game's own choice send
    /// that flag themselves.
    /// </summary>
    Visitor.Answer Attach(int place, ulong card) => player.Send("POST", $"/trust_nodes/{place}/attach", $$"""{"userCharacterId":{{card}}}""");

    /// <summary>
    /// An id that is named twice stands for two steps of the same skill. Type 0 is for her own
    /// skills and 1 for the captain's.
    /// </summary>
    Visitor.Answer Learn(string ladders, int type = 0) =>
        player.Send("POST", $"/character_profiles/{Girl}/exchange", $$"""{"trustNodeSkillCategoryIds":[{{ladders}}],"categoryType":{{type}}}""");

    /// <summary>
    /// Asks the server at each use, so it shows what is stored and not what the last answer
    /// claimed.
    /// </summary>
    JsonNode Profile => player.Send("GET", "/character_profiles").Body["characterProfiles"]!.AsArray()
        .Single(profile => (int)profile!["characterProfileId"]! == Girl)!;

    [Fact]
    public void A_match_brings_all_of_the_line_up_closer_and_the_partner_most()
    {
        // The partner is chosen, there are points to play with, and the stage counts as cleared,
        // so that the match can be skipped.
        Change(("mypage", new { playerTrustedCharacterProfileId = Girl }),
            ("user", new { act = 900 }),
            ("stair", new { stages = new Dictionary<string, object> { ["1001101101"] = new { starts = 1, cleared = true, seen = true, mostCheers = 900 } } }));
        var before = Points();
        Assert.Equal(Reason.None, player.Send("POST", "/orivelle_stairs/game_stages/1001101101/skip", new { skipCount = 1 }).Code);
        // A girl who had no profile before the match counts from 0.
        var gains = Points().Select(girl => (girl.Key, Gain: girl.Value - before.GetValueOrDefault(girl.Key))).Where(girl => girl.Gain > 0).ToDictionary();
        Assert.Equal(10, gains[Girl]);
        // The partner is taken out, so that the rest can be compared with a row of ones.
        gains.Remove(Girl);
        // At least eight others have to gain exactly 1. If just five did, the expected row would
        // still have eight entries and the test would fail.
        Assert.Equal(Enumerable.Repeat(1, Math.Max(8, gains.Count)), gains.Values);

        Dictionary<int, int> Points() => player.Send("GET", "/character_profiles").Body["characterProfiles"]!.AsArray()
            .ToDictionary(girl => (int)girl!["characterProfileId"]!, girl => (int)girl!["trustPoint"]!);
    }

    [Fact]
    public void Several_steps_are_paid_together_and_open_what_lies_there()
    {
        Stands(1, 2, 390);
        var answer = Grow(2, 2).Body;     // 70 + 90 + 100 for the levels of rank 1, three pages for rank 2, and 110 for its next level.
        var profile = answer["characterProfile"]!;
        // 70 + 90 + 100 + 110 = 370, which leaves 20 of 390.
        Assert.Equal((2, 2, 20), ((int)profile["trustRank"]!, (int)profile["trustLevel"]!, (int)profile["trustPoint"]!));
        // Place 53 opens at 2-5 and is still closed at 2-2.
        Assert.Equal([51, 52], profile["trustNodes"]!.AsArray().Where(node => (bool)node!["isOpen"]!).Select(node => (int)node!["trustNodeId"]!));
        Assert.Equal((1, 2), ((int)answer["items"]![0]!["itemId"]!, (int)answer["items"]![0]!["amount"]!));
        Assert.Equal([(10, 1)], player.Send("GET", "/buddy_achievements").Body["buddyAchievements"]!.AsArray()
            .Where(circle => (int)circle!["buddyAchievementId"]! == 10).Select(circle => ((int)circle!["buddyAchievementId"]!, (int)circle["rank"]!)));
    }

    /// Ranks 2 and 3 both need pages of the first kind: three and two.
    [Theory]
    [InlineData(4, false)]
    [InlineData(5, true)]
    public void Ranks_taken_together_need_the_sum_of_their_materials(int pages, bool enough)
    {
        // Four pages would do for either rank alone, but not for 3 + 2 = 5 together. The second
        // kind of page is there in both rows.
        Change("items",
            new { items = new[] { new { itemType = "TrustRankMaterial", itemId = 1, amount = pages },
                new { itemType = "TrustRankMaterial", itemId = 2, amount = 4 } } });
        // More points than the steps need, so that the pages decide.
        Stands(1, 2, 9999);
        Assert.Equal(enough, Grow(3, 1).Code == 0);
        // When the pages don't suffice she stays at rank 1 and doesn't stop at rank 2, although
        // that alone could be paid.
        Assert.Equal(enough ? 3 : 1, (int)Profile["trustRank"]!);
    }

    [Fact]
    public void Circles_that_have_grown_can_be_chosen()
    {
        Stands(2, 1);
        Assert.Contains(player.Send("POST", "/buddy_achievements/release").Body["buddyAchievements"]!.AsArray(),
            circle => (int)circle!["buddyAchievementId"]! == 10);
        // One circle that isn't open to her, and one that is named twice.
        foreach (string wrong in new[] { "1", "10,10" }) Assert.NotEqual(Reason.None, Choose(wrong).Code);
        Assert.Equal(Reason.None, Choose("10").Code);
        Assert.Equal([10], player.Send("GET", "/buddy_achievements").Body["buddyAchievements"]!.AsArray().Where(circle => (bool)circle!["isActive"]!)
            .Select(circle => (int)circle!["buddyAchievementId"]!));

        Visitor.Answer Choose(string ids) => player.Send("PUT", "/buddy_achievements/set", $$"""{"buddyAchievementIds":[{{ids}}]}""");
    }

    /// <summary>
    /// The step to 1-3 costs 70 points, so 69 are one short. In the last row there are points
    /// enough and just the materials are missing.
    /// </summary>
    [Theory]
    [InlineData(69, 1, 3)]          // one point is missing
    [InlineData(999, 1, 2)]         // her current step
    [InlineData(999, 1, 3, 2)]      // a step for other girls
    [InlineData(9999, 3, 1)]        // materials are missing
    public void Steps_that_cannot_be_taken_cost_nothing(int points, int rank, int level, int group = 1)
    {
        Stands(1, 2, points);
        Assert.NotEqual(Reason.None, Grow(rank, level, group).Code);
        // Neither points nor step may have moved, even where a part of the way could have been
        // paid.
        Assert.Equal((points, 1, 2), ((int)Profile["trustPoint"]!, (int)Profile["trustRank"]!, (int)Profile["trustLevel"]!));
    }

    [Fact]
    public void Supporters_bring_points_and_each_girl_supports_once()
    {
        // At 2-2 the places 51 and 52 are open and 53 is not.
        Stands(2, 2);
        Assert.Equal(1, (int)Attach(51, 2).Body["characterSkillPoint"]!);
        Assert.NotEqual(Reason.None, Attach(51, 2).Code);         // she is already there
        // Card 2 already supports at 51, and a girl can't support at two places.
        Assert.NotEqual(Reason.None, Attach(52, 2).Code);
        Assert.NotEqual(Reason.None, Attach(53, 1).Code);         // the place is closed
        Assert.NotEqual(Reason.None, Attach(52, 14).Code);        // too weak
        Assert.NotEqual(Reason.None, Attach(52, 99).Code);
        // The point of the replaced girl goes when the new one brings hers, so the sum stays 1.
        Assert.Equal(1, (int)Attach(51, 5).Body["characterSkillPoint"]!);       // replaces another girl
        Assert.Equal(Reason.None, player.Send("POST", "/trust_nodes/51/detach", """{"trustNodeSkillCategoryIds":[],"categoryType":1}""").Code);
        Assert.Equal(0, (int)Profile["characterSkillPoint"]!);
    }

    /// Only the girl whom the player has chosen is reserved for it.
    [Theory]
    [InlineData(true, Reason.None, 0)]
    [InlineData(false, Reason.CardInUse, 1)]
    public void A_supporter_whom_the_game_has_chosen_can_be_sent_away(bool byGame, Reason answer, int pointsLeft)
    {
        Change("card/0000000020", new { id = Outsider, characterId = 1010024, level = 60 });
        Stands(2, 2);
        Assert.Equal(Reason.None, player.Send("POST", "/trust_nodes/51/attach", new { userCharacterId = Outsider, isFilledByGame = byGame }).Code);
        // Selling is a way to use a card up. It goes through when the game placed her, and her
        // point is lost with her; when the player did, she is kept and so is the point.
        Assert.Equal(answer, player.Send("PUT", "/characters/sell", new { stuffs = new[] { Outsider }, materials = Array.Empty<object>() }).Code);
        Assert.Equal(pointsLeft, (int)Profile["characterSkillPoint"]!);
    }

    /// The new supporter comes before the old one is used up, so that no point is missing in between.
    [Fact]
    public void A_second_card_of_a_supporter_can_take_over_from_her()
    {
        // Two cards of the same character, as a girl would have them after being scouted twice.
        foreach (ulong id in new[] { Outsider, Outsider + 1 }) Change($"card/{id:D10}", new { id, characterId = 1010024, level = 60 });
        Stands(2, 2);
        foreach (ulong id in new[] { Outsider, Outsider + 1 })
            Assert.Equal(1, (int)player.Send("POST", "/trust_nodes/51/attach",
                new { userCharacterId = id, isFilledByGame = true }).Body["characterSkillPoint"]!);
    }

    [Fact]
    public void Whom_the_game_has_placed_gives_way_to_the_player()
    {
        Stands(2, 2);
        Assert.Equal(Reason.None, player.Send("POST", "/trust_nodes/51/attach", new { userCharacterId = 2, isFilledByGame = true }).Code);
        // The game may not move a supporter from one place to another, whereas the player may, as
        // the next request shows.
        Assert.NotEqual(Reason.None, player.Send("POST", "/trust_nodes/52/attach", new { userCharacterId = 2, isFilledByGame = true }).Code);
        // Place 52 brings 2. If card 2 still counted at 51 as well, it would be 3.
        Assert.Equal(2, (int)Attach(52, 2).Body["characterSkillPoint"]!);       // without the point of the first place
    }

    [Fact]
    public void Skills_are_hers_and_covered_by_points()
    {
        // With all three places taken there are 1 + 2 = 3 points for her own skills and 2 for the
        // captain's.
        Stands(2, 5,
            0, ""","trustNodes":[{"trustNodeId":51,"userCharacterId":2},{"trustNodeId":52,"userCharacterId":4},{"trustNodeId":53,"userCharacterId":1}]""");
        int[] own = [.. Master.TrustNodeCharacterSkillCategory.GetCategories(Girl).Select(row => row.trustNodeSkillCategoryId)];
        // Ids from 21 on are captain skills.
        int[] hers = [.. own.Where(id => id < 21)], captains = [.. own.Where(id => id >= 21)];
        int foreign = Enumerable.Range(1, 12).Except(own).First();
        // A captain skill sent as one of her own, a skill of other girls, four steps for three
        // points, and an id that doesn't exist.
        foreach (string wrong in new[] { $"{captains[0]}", $"{foreign}", $"{hers[0]},{hers[0]},{hers[0]},{hers[0]}", "999" })
            Assert.NotEqual(Reason.None, Learn(wrong).Code);
        Assert.NotEqual(Reason.None, Learn("", 2).Code);
        // One step of the first skill and two of the second use up the three points.
        Assert.Equal(Reason.None, Learn($"{hers[0]},{hers[1]},{hers[1]}").Code);
        Assert.Equal(Reason.None, Learn($"{captains[0]},{captains[0]}", 1).Code);
        // Five steps make three entries, because steps of one skill are gathered in its points.
        Assert.Equal(3, Profile["characterProfileSkillCategories"]!.AsArray().Count);

        // The remaining points don't cover the skills she has learned.
        Assert.NotEqual(Reason.None,
            player.Send("POST", "/trust_nodes/52/detach", $$"""{"trustNodeSkillCategoryIds":[{{hers[0]}},{{hers[1]}}],"categoryType":1}""").Code);
        // Without place 52 a single point is left, so the request has to name the skills that
        // remain, and one step is what it covers.
        Assert.Equal(Reason.None, player.Send("POST", "/trust_nodes/52/detach", $$"""{"trustNodeSkillCategoryIds":[{{hers[1]}}],"categoryType":1}""").Code);
        // The captain's skill has points of its own and isn't touched.
        Assert.Equal([(captains[0], 2), (hers[1], 1)], Skills);
    }

    [Fact]
    public void A_lost_supporter_leaves_an_empty_place_and_the_skills_that_are_still_covered()
    {
        // Card 999 doesn't exist, so the 2 points of place 52 are no longer there, although the
        // stored sum still says 3.
        Stands(2, 2, 0, """
            ,"trustNodes":[{"trustNodeId":51,"isOpen":true,"userCharacterId":2},{"trustNodeId":52,"isOpen":true,"userCharacterId":999}],
            "characterSkillPoint":3,"characterProfileSkillCategories":[{"trustNodeSkillCategoryId":21,"point":0},{"trustNodeSkillCategoryId":1,"point":1},{"trustNodeSkillCategoryId":2,"point":2}]
            """);
        // The remaining point covers skill 1. Skill 2 would need two more, and the entry with 0
        // points is dropped, too.
        Assert.Equal([(1, 1)], Skills);
        // The place is kept with card 0, which stands for nobody.
        Assert.Equal([2, 0], Profile["trustNodes"]!.AsArray().Take(2).Select(node => (int)node!["userCharacterId"]!));
    }

    IEnumerable<(int, int)> Skills =>
        Profile["characterProfileSkillCategories"]!.AsArray().Select(ladder => ((int)ladder!["trustNodeSkillCategoryId"]!, (int)ladder["point"]!));
}
