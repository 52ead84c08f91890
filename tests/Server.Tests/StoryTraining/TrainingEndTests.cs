/*
 * Sends the server the requests of a player and checks how it settles training runs and what it
 * stores about them. Play starts a run on the server, plays it to the end on the card table and
 * returns the points with the recorded commands. Tests post these commands, whole or cut by
 * FirstSection, together with skills that Wish has chosen or with goods. StateOf, Girl and LeftOf
 * then ask the server for the result. Code that plays a run or builds offers holds the rules for
 * as long as it needs them.
 */
using System.Text.Json.Nodes;
using Quorvin.LocalServer;
using Quorvin.Model;
using Quorvin.Success;
using Quorvin.Success.SkillSelection;

namespace Quorvin.StoryTraining;

/// How the server settles runs, and what it stores about them.
public sealed class TrainingEndTests : SchoolFixture
{
    /// <summary>
    /// An exchange item of which three can be had: the tests find 3 left when nothing is bought and
    /// 2 after buying one.
    /// </summary>
    const int Bookmarks = 211;
    /// <summary>
    /// Has to name the same story as CardTable.Exams, because the tests post to this path and look
    /// up the result by that constant.
    /// </summary>
    const string Story = "/success/stories/21";

    public TrainingEndTests() => Change(("user", new { act = 200 }), ("training", CardTable.AfterFirstStory));

    /// <summary>
    /// Asks the server at each call, so a value read before a request must be read again after it.
    /// </summary>
    JsonNode StateOf(int story) => player.Send("GET", "/success/stories").Body["stories"]!.AsArray().First(other => (int)other!["storyId"]! == story)!;
    JsonNode Girl(ulong id) => player.Send("GET", "/characters").Body["characters"]!.AsArray().First(girl => (ulong)girl!["id"]! == id)!;
    int LeftOf(int item) => (int)player.Send("GET", "/success/exchangeable_items").Body["exchangeableItems"]!.AsArray()
        .First(other => (int)other!["successPointExchangeItemId"]! == item)!["exchangeableCount"]!;

    /// Starts a run and plays it to its end.
    (ExchangeResource Earned, JsonNode Commands) Play()
    {
        // This request makes the line-up if there is none yet, so it comes before the start.
        player.Send("GET", "/success/orders", new { storyId = CardTable.Exams });
        var start = player.Send("POST", $"{Story}/start");
        Assert.Equal(Reason.None, start.Code);
        using var rules = CardTable.Content.Rules.Consult();
        var game = CardTable.Open(start.Text);
        while (!CardTable.IsOver(game))
        {
            // Once the days are used up, the match comes first and only then the next section.
            // AfterMatch tells the two steps apart.
            if (game.Logic.IsSectionFinish && !game.AfterMatch) game.Match();
            else if (game.Logic.IsSectionFinish) game.StartSection();
            else game.UseHand(game.GetRecommendHandCombination());
        }
        return (new(game.GameScore.CardScore, game.GameScore.BondsEvidence), JsonNode.Parse(GameJson.Write(CardTable.RecordOf(game).CommandHistory))!);
    }

    /// <summary>
    /// Takes everything up to and including the first match: if that is command 5, counted from 0,
    /// six commands remain. Without a match the index is -1 and the result is empty. The commands
    /// are cloned because a JSON node can have only one parent.
    /// </summary>
    static JsonArray FirstSection(JsonNode commands) =>
        [.. commands.AsArray().Take(1 + commands.AsArray().Select(command => (string)command!["command"]!).ToList().IndexOf("Match"))
            .Select(command => command!.DeepClone())];

    /// <summary>
    /// Reads the girls from the server in the order of the line-up, so their skills and growth are
    /// those of the moment.
    /// </summary>
    List<Character> Nine()
    {
        var order = player.Send("GET", "/success/orders", new { storyId = CardTable.Exams }).Body["orders"]![0]!["characters"]!.AsArray();
        return [.. order.Select(place => GameJson.Read<Character>(Girl((ulong)place!["id"]!).ToJsonString())!)];
    }

    /// <summary>
    /// Only offers without a condition are let through, so no test depends on how a condition is
    /// met.
    /// </summary>
    static ExchangeSelector Offers(List<Character> girls, ExchangeResource earned, int story = CardTable.Exams) =>
        new(girls, story, earned, null, [], (row, _) => row.Condition == null);

    /// The choice that the game would suggest.
    (ulong Girl, int[] Skills, int New) Wish(ExchangeResource earned, bool greedy = false)
    {
        var girls = Nine();
        using var rules = CardTable.Content.Rules.Consult();
        var learner = Offers(girls, earned).Learners.First(learner => learner.Exchanges.Any(exchange => exchange.IsOpen));
        // The first open offer is the skill reported as new. A greedy wish goes on selecting until
        // this girl has no open offer left, since each selection uses up points and can close
        // others.
        var chosen = learner.Exchanges.First(exchange => exchange.IsOpen);
        chosen.SetSelection(true);
        while (greedy && learner.Exchanges.FirstOrDefault(exchange => exchange.IsOpen) is { } more) more.SetSelection(true);
        return (learner.Character.id, [.. learner.Selected.Select(exchange => exchange.Skill!.id)], chosen.Skill!.id);
    }

    [Fact]
    public void The_first_run_begins_with_the_nearest_skill()
    {
        var girls = Nine();
        using var rules = CardTable.Content.Rules.Consult();
        var offers = Offers(girls, default, CardTable.FirstStory);
        // Compares prices and not skills, since two skills may cost the same.
        int least = offers.Learners.SelectMany(learner => learner.Exchanges).Where(offer => !offer.Learned).Min(offer => offer.RequireResource.cardScore.Sum);
        Assert.Equal(least, new SkillPlan(offers, []).Next!.RequireResource.cardScore.Sum);
    }

    [Fact]
    public void A_run_saves_for_one_skill_after_the_other()
    {
        var girls = Nine();
        using var rules = CardTable.Content.Rules.Consult();
        // All plans below share this list. It carries the chosen aims from one plan to the next,
        // though each plan is built with other points.
        List<SkillAim> aims = [];
        var plan = new SkillPlan(Offers(girls, default), aims);
        var first = plan.Next!;
        // The change must lead to a skill that needs another kind of points, or the checks on
        // saved points below would prove little.
        plan.Change();
        var wanted = plan.Next!;
        Assert.NotEqual(KindOf(first), KindOf(wanted));
        // Nothing has been earned yet, so the whole price is missing.
        Assert.Equal(wanted.RequireResource, wanted.Missing);

        // Other points don't change the choice.
        Assert.Equal(wanted.Skill, new SkillPlan(Offers(girls, first.RequireResource), aims).Next!.Skill);

        // The points are now exactly the price of the wanted skill. It counts as reached, and the
        // plan moves on to another.
        plan = new(Offers(girls, wanted.RequireResource), aims);
        Assert.Equal(1, plan.Reached);
        Assert.NotEqual(wanted.Skill, plan.Next!.Skill);
        Assert.Equal(plan.Next.RequireResource, plan.Next.Missing);     // points saved for the first skill don't count for the next

        static (bool, bool) KindOf(Exchange offer) => (offer.RequireResource.cardScore.Power > 0, offer.RequireResource.cardScore.Speed > 0);
    }

    [Fact]
    public void A_run_is_settled_once_and_its_skill_is_learned_while_all_nine_grow()
    {
        var (earned, commands) = Play();
        var (girl, skills, learned) = Wish(earned);
        // A girl without any effort may have no entry at all, which counts as zero.
        Assert.All(Nine(), member => Assert.True(member.statusEffort?.Zero ?? true));
        object body = new { commandHistory = commands, userCharacterSkills = new[] { new { userCharacterId = girl, skillIds = skills } } };
        var end = player.Send("POST", $"{Story}/finish", body, version: "7");
        Assert.Equal((Reason.None, earned.cardScore.Power), (end.Code, (int)end.Body["successPoints"]!["pointPower"]!));
        Assert.InRange((int)end.Body["convertedRewardQuantity"]!, 1, 60);
        Assert.Contains(Girl(girl)["skills"]!.AsArray(), skill => (int)skill!["skillId"]! == learned && (bool)skill["active"]!);
        Assert.All(Nine(), member => Assert.False(member.statusEffort!.Zero));
        // The same request with the same version gets the first answer again, word for word, and
        // the counts below stay at 1. Without the version it is a new request, and the run is no
        // longer there.
        Assert.Equal(end.Text, player.Send("POST", $"{Story}/finish", body, version: "7").Text);
        Assert.Equal((1, 1), ((int)StateOf(CardTable.Exams)["finishCount"]!, (int)StateOf(CardTable.Exams)["playCount"]!));
        Assert.Equal(Reason.RunLost, player.Send("POST", $"{Story}/finish", body).Code);
    }

    /// A story is one chapter, whatever the difficulty.
    [Fact]
    public void What_a_settled_run_has_shown_can_be_read_again()
    {
        // The first story of an older save is already there.
        IEnumerable<JsonNode?> Chapters() => player.Send("GET", "/success_stories").Body["chapters"]!.AsArray().Where(chapter => (int)chapter!["id"]! == 20);
        var (_, commands) = Play();
        // The chapter is missing until the run is settled, so finishing is what opens it, not
        // starting.
        Assert.Empty(Chapters());
        player.Send("POST", $"{Story}/finish", new { commandHistory = commands });
        Assert.NotEmpty(Assert.Single(Chapters())!["characterProfileIds"]!.AsArray());
        var shown = player.Send("GET", "/success_stories/20/sections").Body["sections"]!.AsArray()
            .Select(section => ((int)section!["episodeId"]!, (int)section["sectionNumber"]!, (int)section["state"]!)).ToList();
        Assert.Equal([(300201, 0, 1), (300211, 1, 1)], shown[..2]);
        Assert.Contains(shown, section => section.Item1 < 300100);
    }

    /// <summary>
    /// Each choice is refused as a whole, with the same reason. Afterwards all three goods are
    /// still there and the run still goes on, so the player could choose again.
    /// </summary>
    [Theory]
    [InlineData("a skill that nobody sells")]
    [InlineData("more skills than the points pay for")]
    [InlineData("more goods than there are")]
    [InlineData("goods for nothing")]
    public void A_wrong_choice_leaves_the_run_as_it_was(string fault)
    {
        var (earned, commands) = Play();
        // The wish is made with the points of the whole run, but only the commands of the first
        // section are sent. The server counts the points from the commands, so they don't pay for
        // it.
        bool greedy = fault == "more skills than the points pay for";
        var (girl, skills, _) = Wish(earned, greedy);
        object[] wishes = [new { userCharacterId = girl, skillIds = fault == "a skill that nobody sells" ? [99999] : skills }];
        if (greedy) commands = FirstSection(commands);
        // Three are left, so 4 is one too many. In both of these cases the skills are payable,
        // which leaves the goods as the reason for the refusal.
        object[] goods = fault switch
        {
            "more goods than there are" => [new { successPointExchangeItemId = Bookmarks, count = 4 }],
            "goods for nothing" => [new { successPointExchangeItemId = Bookmarks, count = -1 }],
            _ => [],
        };
        Assert.Equal(Reason.SkillTooHard,
            player.Send("POST", $"{Story}/finish", new { commandHistory = commands, userCharacterSkills = wishes, userExchangedItems = goods }).Code);
        Assert.Equal((3, 1), (LeftOf(Bookmarks), (int)player.Send("GET", "/success/progress").Body["status"]!));
    }

    /// Players who stop between two sections keep their points, but get none for days that they didn't play.
    [Fact]
    public void A_run_ends_where_a_section_has_ended()
    {
        var (_, commands) = Play();
        var section = FirstSection(commands);
        // Leaves out the match and the command before it, so the log stops within the section. The
        // empty log is refused as well.
        JsonArray inside = [.. section.SkipLast(2).Select(command => command!.DeepClone())];
        foreach (var played in new[] { [], inside })
            Assert.Equal(Reason.NotPossible, player.Send("POST", $"{Story}/finish", new { commandHistory = played }).Code);
        // Refused attempts don't count as finished runs, and the run can still be settled
        // afterwards.
        Assert.Equal(0, (int)StateOf(CardTable.Exams)["finishCount"]!);
        Assert.Equal(Reason.None, player.Send("POST", $"{Story}/finish", new { commandHistory = section }).Code);
        // Stopping after a section counts as finished, but not as completed.
        Assert.Equal((1, 0), ((int)StateOf(CardTable.Exams)["finishCount"]!, (int)StateOf(CardTable.Exams)["completeCount"]!));
    }

    /// The points of a good run can be earned again for tickets, without gaps between the logs.
    [Fact]
    public void A_kept_run_can_be_skipped_to()
    {
        var (_, commands) = Play();
        // The run has not been settled yet, so there is nothing to keep in a log.
        Assert.Equal(Reason.NotPossible, player.Send("POST", $"{Story}/log", new { number = 1 }).Code);
        player.Send("POST", $"{Story}/finish",
            new { commandHistory = commands, userExchangedItems = new[] { new { successPointExchangeItemId = Bookmarks, count = 1 } } });
        Assert.Equal(2, LeftOf(Bookmarks));
        // Sets the points of the last run directly, so the test doesn't depend on how well Play
        // did.
        Change("training", new { last = new { pointPower = 900, pointSpeed = 900, pointTechnique = 900 }, lastStory = CardTable.Exams });
        // Number 2 would leave a gap, as there is no log 1. Number 0 is accepted and becomes log
        // 1.
        Assert.Equal(Reason.NotPossible, player.Send("POST", $"{Story}/log", new { number = 2 }).Code);
        Assert.Equal(Reason.None, player.Send("POST", $"{Story}/log", new { number = 0 }).Code);
        Assert.Equal(1, (int)Assert.Single(StateOf(CardTable.Exams)["logs"]!.AsArray())!["number"]!);

        var skip = player.Send("POST", $"{Story}/skip", new { number = 1 });
        // A skip counts as another finished run, so the count goes from 1 to 2.
        Assert.Equal((Reason.None, 2), (skip.Code, (int)StateOf(CardTable.Exams)["finishCount"]!));
        Assert.Equal((int)skip.Body["ticketReturnedNum"]!, (int)player.Send("GET", "/success/stories").Body["skipFreeTicket"]!["amount"]!);
        // After seven days the goods that were bought are on offer again, so 2 becomes 3.
        Pass(7);
        Assert.Equal(3, LeftOf(Bookmarks));
    }

    [Fact]
    public void Stories_open_one_after_the_other_and_the_event_at_the_weekend()
    {
        Assert.True((bool)StateOf(CardTable.Exams)["unlocked"]!);
        Assert.False((bool)StateOf(CardTable.Exams + 1)["unlocked"]!);
        Assert.Equal(Reason.NotPossible, player.Send("POST", "/success/stories/22/start").Code);
        var times = StateOf(CardTable.Festival);
        var begins = DateTimeOffset.FromUnixTimeSeconds((long)times["startAt"]!);
        var local = TimeZoneInfo.ConvertTime(begins, clock.LocalTimeZone);
        // The event opens on a Saturday at four o'clock local time and lasts two days, that is
        // 172800 seconds.
        Assert.Equal((DayOfWeek.Saturday, 4, 2 * 24 * 3600), (local.DayOfWeek, local.Hour, (long)times["endAt"]! - (long)times["startAt"]!));
        Pass((begins.AddMinutes(-10) - clock.GetUtcNow()).TotalDays);
        // The refusal can only be seen before the event begins, so it is left out if the clock
        // already stands later.
        if (clock.GetUtcNow() < begins) Assert.Equal(Reason.Ended, player.Send("POST", "/success/stories/40/start").Code);
        // Half a day later the event is open, even if the clock stood ten minutes before its
        // beginning.
        Pass(0.5);
        player.Send("GET", "/success/orders", new { storyId = CardTable.Festival });
        Assert.Equal(Reason.None, player.Send("POST", "/success/stories/40/start").Code);
    }

    [Fact]
    public void A_line_up_is_made_kept_and_forgotten()
    {
        var made = player.Send("GET", "/success/orders", new { storyId = CardTable.Exams }).Body["orders"]![0]!;
        Assert.Equal(9, made["characters"]!.AsArray().Count);
        Assert.Single(player.Send("GET", "/success/orders").Body["orders"]!.AsArray());
        // A clone, so that the line-up with the same girl in two places can be refused while the
        // good one stays as it was for the next request.
        var twice = made.DeepClone();
        twice["characters"]![1]!["id"] = (ulong)twice["characters"]![0]!["id"]!;
        Assert.NotEqual(Reason.None, player.Send("PATCH", "/success/orders", new { storyId = CardTable.Exams, order = twice }).Code);
        (made["characters"]![1]!["position"], made["characters"]![2]!["position"]) =
            ((int)made["characters"]![2]!["position"]!, (int)made["characters"]![1]!["position"]!);
        // Two girls have swapped their positions, which keeps the line-up valid. The answer must
        // show the swap.
        var kept = player.Send("PATCH", "/success/orders", new { storyId = CardTable.Exams, order = made }).Body["orders"]![0]!;
        Assert.Equal((int)made["characters"]![1]!["position"]!, (int)kept["characters"]![1]!["position"]!);
        player.Send("DELETE", "/success/orders", new { storyId = CardTable.Exams });
        // Asks without a story, because asking for one would make a new line-up.
        Assert.Empty(player.Send("GET", "/success/orders").Body["orders"]!.AsArray());
    }
}
