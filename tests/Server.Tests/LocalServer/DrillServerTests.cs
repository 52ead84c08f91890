/*
 * Sends players to practice on the fields and checks what they gain, what it costs and what they
 * can't do meanwhile. A drill goes from Begin over Pass, which moves the clock, to End, which
 * pays. Field and Girl ask the server for the present state. Where a test needs other savings,
 * items or friendships, Return stops the server, changes the record and logs the same player in
 * again. The last test leaves out the requests and applies the effects directly to a character.
 */
using System.Text.Json.Nodes;
using Quorvin.Model;

namespace Quorvin.LocalServer;

/// The practice fields.
public sealed class DrillServerTests : ServerFixture
{
    const int Ground = 1, Bullpen = 2, Hour = 3600, Notice = 14;

    Visitor player;

    public DrillServerTests()
    {
        player = Enter();
        player.Send("POST", "/drills");
    }

    public override void Dispose()
    {
        player.Dispose();
        base.Dispose();
    }

    // Starts the server again, with fields that have changed in the meantime.
    void Return(string record, string json)
    {
        // The order matters: the server is stopped before its record is changed on disk, and only
        // a new start reads what was written. The identifier brings back the same school.
        player.Send("GET", "/user");
        host.Dispose();
        SchoolFile.Change(folder, record, json);
        host = Start();
        player = LogIn(player.Identifier);
    }

    /// <summary>
    /// A negative number turns the clock back.
    /// </summary>
    void Pass(int seconds) => clock.Start += TimeSpan.FromSeconds(seconds);

    long Now => clock.GetUtcNow().ToUnixTimeSeconds();

    JsonNode Field(int id) => player.Send("GET", "/drills").Body["drillFields"]!.AsArray().Single(field => (int)field!["drillFieldId"]! == id)!;

    /// <summary>
    /// Only a pair of exactly two is sent along. With any other number of values the request has no
    /// buddy fields at all.
    /// </summary>
    Visitor.Answer Begin(int field, ulong[] girls, params int[] pair) => player.Send("POST", "/drills/start", pair is [var one, var other]
        ? new { drillFieldId = field, userCharacterIds = girls, buddyCharacterProfileId1 = one, buddyCharacterProfileId2 = other }
        : new { drillFieldId = field, userCharacterIds = girls });

    Visitor.Answer End(int field, string? version = null) => player.Send("POST", "/drills/finish", new { drillFieldId = field }, version);

    JsonNode Girl(ulong id) => player.Send("GET", "/characters").Body["characters"]!.AsArray().Single(girl => (ulong)girl!["id"]! == id)!;

    [Fact]
    public void The_first_drill_is_over_soon_and_pays_once()
    {
        Assert.Equal(4, player.Send("GET", "/drills").Body["drillFields"]!.AsArray().Count);
        long start = (long)Begin(Ground, [1, 2], 1, 3).Body["startedAt"]!;
        // A field that is in use keeps its drill: the second call gets the start of the first one,
        // and the other girl isn't taken.
        Assert.Equal(start, (long)Begin(Ground, [3]).Body["startedAt"]!);
        Assert.NotEqual(Reason.None, End(Ground).Code);
        Pass((int)Field(Ground)["firstDrill"]!);
        int before = (int)Girl(1)["exp"]!;
        var result = End(Ground, "77");
        // The repeated version brings the same answer and no second gain, which the girl's 400
        // points confirm. Without it, the next End is refused because nothing runs any more.
        Assert.Equal(result.Text, End(Ground, "77").Text);
        int gain = (int)result.Body["drillEffects"]![0]!["effects"]![0]!["addExp"]!;
        Assert.Equal((400, before + 400), (gain, (int)Girl(1)["exp"]!));     // a third of the gain for the whole time
        Assert.Equal(10, (int)result.Body["buddyPoint"]!);
        Assert.NotEqual(Reason.None, End(Ground).Code);

        // From now on practice takes time, and brings more the longer it lasts.
        Assert.Equal(0, (int)Field(Ground)["firstDrill"]!);
        Assert.Equal(Now, (long)Begin(Ground, [1, 2]).Body["startedAt"]!);
        // One second short of four hours is still too early. The whole time must bring at least
        // 1200, three times what the short first drill gave.
        Pass(4 * Hour - 1);
        Assert.NotEqual(Reason.None, End(Ground).Code);
        Pass(100 * Hour);
        Assert.True((int)End(Ground).Body["drillEffects"]![0]!["effects"]![0]!["addExp"]! >= 1200);
    }

    [Theory]
    [InlineData(new ulong[0], Reason.NotPossible)]
    [InlineData(new ulong[] { 1, 2, 3, 4, 5 }, Reason.NotPossible)]     // one girl too many
    [InlineData(new ulong[] { 1, 1 }, Reason.CardInDrill)]
    [InlineData(new ulong[] { 6 }, Reason.CardInDrill)]                 // she is practicing elsewhere
    [InlineData(new ulong[] { 999 }, Reason.UnknownCard)]
    public void Nobody_practices_twice_or_unseen(ulong[] girls, Reason code)
    {
        // Girl 6 is sent to the other field first, which is what makes the row with her fail.
        Assert.Equal(Reason.None, Begin(Bullpen, [6]).Code);
        Assert.Equal(code, Begin(Ground, girls).Code);
        // A refused start leaves no trace on the field.
        Assert.Equal(0, (long)Field(Ground)["drill"]!["startedAt"]!);
        Assert.Equal(Reason.NotPossible, Begin(Ground, [1, 2], 1, 6).Code);      // one girl of the pair isn't there
        Assert.Equal(Reason.NotPossible, Begin(9, [1]).Code);
    }

    [Fact]
    public void Who_practices_stays_but_plays()
    {
        player.TakeOut(15);
        player.Send("PUT", "/characters/favorite", new { favorites = new[] { 15 }, unfavorites = Array.Empty<int>() });
        Begin(Ground, [15, 1]);
        // As long as she practices she can neither go to the reserve nor lose her mark as a
        // favorite, but a match is possible.
        Assert.NotEqual(Reason.None, player.Send("PUT", "/characters/warehouses/put_in", new { character_ids = new[] { 15 } }).Code);
        Assert.Equal(Reason.StaysLocked, player.Send("PUT", "/characters/favorite", new { favorites = Array.Empty<int>(), unfavorites = new[] { 15 } }).Code);
        Assert.Equal(Reason.None, player.Send("POST", "/orivelle_stairs/game_stages/1001101101/playball").Code);
        Assert.Equal(Reason.None, player.Send("PATCH", "/drills/cancel", new { drillFieldId = Ground }).Code);
        // She is still a favorite here, so it was the drill alone that kept her out of the
        // reserve.
        Assert.Equal(Reason.None, player.Send("PUT", "/characters/warehouses/put_in", new { character_ids = new[] { 15 } }).Code);
    }

    [Fact]
    public void A_clock_that_was_set_back_costs_no_more_than_a_whole_drill()
    {
        Begin(Ground, [1]);
        Pass(-30 * Hour);
        // The start would now lie 30 hours ahead. It is moved to the present instead, so four
        // hours later the drill can be ended.
        Assert.Equal(Now, (long)Field(Ground)["drill"]!["startedAt"]!);
        Pass(4 * Hour);
        Assert.Equal(Reason.None, End(Ground).Code);
    }

    [Fact]
    public void Two_who_practice_together_become_friends_with_a_title()
    {
        // The pair has 499 points and gets 10 for the drill. At 500 it rises to level 3 and keeps
        // the remaining 9. The request names the two the other way round, which makes no
        // difference.
        Return("pairs", """{"buddies":[{"primaryProfileId":1,"secondaryProfileId":3,"level":2,"point":499}]}""");
        Begin(Ground, [2, 1], 3, 1);
        Pass(600);
        var pair = End(Ground).Body["buddy"]!;
        Assert.Equal((3, 9), ((int)pair["level"]!, (int)pair["point"]!));
        Assert.Contains(101, player.Send("GET", "/epithets").Body["epithetIds"]!.AsArray().Select(id => (int)id!));
        Assert.Equal(3, (int)player.Send("GET", "/buddies").Body["buddies"]![0]!["level"]!);
    }

    [Fact]
    public void On_the_first_weekend_of_a_month_practice_brings_half_as_much_again()
    {
        // In July 2027, that is from four o'clock on the 3rd to the 5th.
        void GoTo(int day, int hour) => clock.Start += new DateTime(2027, 7, day, hour, 0, 0) - clock.GetLocalNow().DateTime;
        int Gain()
        {
            Begin(Ground, [1]);
            Pass(600);
            return (int)End(Ground).Body["drillEffects"]![0]!["effects"]![0]!["addExp"]!;
        }
        Return("user", """{"youthRank":5}""");
        // The rows lie just before and just after each end of the weekend, and the last one a week
        // later. 400 points become 600 while it lasts.
        foreach (var (day, hour, gain) in new[] { (3, 3, 400), (3, 4, 600), (5, 3, 600), (5, 4, 400), (10, 12, 400) })
        {
            GoTo(day, hour);
            // Empties the fields before each row, so that every drill is a first one again, for
            // which 600 seconds are enough.
            Return("drills", "{\"fields\":[],\"known\":[]}");
            player.Send("POST", "/drills");
            Assert.Equal(gain > 400, player.Send("GET", "/drills").Body["drillCampaign"] != null);
            Assert.Equal(gain > 400, player.Send("GET", "/announcements_with_auth").Body["announcements"]!.AsArray()
                .Any(notice => (int)notice!["id"]! == Notice));
            // Day and hour are on both sides only so that a failure tells which row it was.
            Assert.Equal((day, hour, gain), (day, hour, Gain()));
        }
    }

    [Fact]
    public void A_better_field_costs_budget_and_stones_and_keeps_what_runs()
    {
        object ground = new { drillFieldId = Ground };
        Assert.NotEqual(Reason.None, player.Send("POST", "/drills/levelup", ground).Code);
        // The next level takes the whole 20000 and 100 of the 130 small stones, so 0 and 30
        // remain.
        Return("user", """{"clubBudget":20000,"skillPoints":{"small":130,"medium":0,"large":0}}""");
        Begin(Ground, [1]);
        int drill = (int)Field(Ground)["drill"]!["drillId"]!;
        // The drill that runs keeps its number although the field has risen, and the other field
        // stays at level 1.
        Assert.Equal(drill, (int)player.Send("POST", "/drills/levelup", ground).Body["drillId"]!);
        var user = player.Send("GET", "/user").Body["user"]!;
        Assert.Equal((0, 30), ((int)user["clubBudget"]!, (int)user["skillPoints"]!["small"]!));
        Assert.Equal((2, 1), ((int)Field(Ground)["level"]!, (int)Field(Bullpen)["level"]!));
    }

    [Fact]
    public void Drinks_bring_half_as_much_again_for_one_drill()
    {
        Assert.Equal(Reason.NoItems, player.Send("POST", "/drills/boost", new { drillFieldId = Ground, amount = 9 }).Code);
        Assert.Equal(Reason.NotPossible, player.Send("POST", "/drills/boost", new { drillFieldId = Ground, amount = -1 }).Code);
        // Two drinks are put on the field, and each lasts for one drill: after the first one is
        // left, and the 400 points have become 600.
        Return("items", """{"items":[{"itemType":"Medal","itemId":4,"amount":2}]}""");
        var boost = player.Send("POST", "/drills/boost", new { drillFieldId = Ground, amount = 2 }).Body;
        Assert.Equal(2, (int)boost["remainBoostCount"]!);
        Begin(Ground, [1]);
        Pass(600);
        var result = End(Ground).Body;
        Assert.Equal((1, 600), ((int)result["remainBoostCount"]!, (int)result["drillEffects"]![0]!["effects"]![0]!["addExp"]!));
    }

    /// The record and the girl agree, whatever the random result.
    [Fact]
    public void Each_effect_raises_what_it_can_and_only_that()
    {
        using var rules = host.Server.Content.Rules.Consult();
        foreach (int card in new[] { 1010020, 1030011, 1080023 })
        {
            var girl = Manager.Master.Character.Get(card)!.CreateCharacter(10);
            var gains = new DrillGains(girl, 1000, new(1));
            // What each effect reports is compared with the girl herself before the next drill
            // raises her further. Kinds of effect that the switch doesn't name pass unchecked.
            foreach (var drill in Manager.Master.Drill)
                foreach (var effect in gains.Of(drill.DrillEffects).SelectMany(gain => gain.ParseEffect()))
                    Assert.True(effect switch
                    {
                        DrillEffectStatusEffort effort =>
                            girl.statusEffort!.GetValueByEffectType(DrillEffectUtility.StatusEffortType(effort.StatusType)) == effort.AfterValue
                            && effort.AfterValue is > 0 and <= 200,
                        DrillEffectPotential potential => girl.Potential.RankOf(potential.StatusType).Value == potential.AfterValue,
                        DrillEffectInbornSkill talents => talents.AfterSkillIds.SequenceEqual(girl.InbornSkills.Select(skill => skill.skillId)),
                        DrillEffectSkill lesson => girl.AllSkills.Exists(skill => skill.skillId == lesson.SkillId),
                        DrillEffectOriginalSkill original => girl.AllSkills.Exists(skill => skill.skillId == original.SkillId),
                        _ => true,
                    });
            // No two of her skills may come from the same skill tree, so a better one has to
            // replace the one before it.
            Assert.Equal(girl.AllSkills.Count, girl.AllSkills.DistinctBy(skill => skill.SkillMaster!.skillTreeId).Count());
            if (!girl.CharacterMaster!.IsPitcher()) Assert.Equal((0, 0), (girl.statusEffort!.accuracy, girl.statusEffort.stamina));
            // After 99 rounds of all effects she has everything she can get, so asking again must
            // bring nothing. Only the type of effect 232 is left out.
            for (int i = 0; i < 99; i++) gains.Of(Manager.Master.DrillEffect);
            Assert.Empty(gains.Of(Manager.Master.DrillEffect.Where(effect => effect.Type != Manager.Master.DrillEffect.Get(232)!.Type)));
        }
    }
}
