/*
 * Plays errands through requests and checks the codes of the answers and the states, pages and
 * moods that follow. A test prepares the save with Change where it needs to, takes steps with Do,
 * and reads the outcome back through StateOf, Pages or Moods, which ask the server anew each time.
 * Order matters within a test, because each step works on what the steps before it have left.
 */
namespace Quorvin.LocalServer;

/// Errands on the server: which are possible, their prices and rewards, and when they can be repeated.
public sealed class ErrandServerTests : SchoolFixture
{
    const int Cucumbers = 11, Towa = 431, Ema = 432, Jizo = 451;

    Visitor.Answer Do(int step) => player.Send("POST", "/quests/step", $$"""{"stepId":{{step}}}""");
    /// <summary>
    /// Single throws unless the errand is listed exactly once. The tests meet 1 after the first
    /// step, 2 when an errand is finished for good, and 0 for one that can be repeated.
    /// </summary>
    int StateOf(int errand) => (int)player.Send("GET", "/quests").Body["quests"]!.AsArray().Single(quest => (int)quest!["questId"]! == errand)!["state"]!;
    /// <summary>
    /// An item that isn't listed counts as 0 pages.
    /// </summary>
    int Pages => player.Send("GET", "/items").Body["items"]!.AsArray()
        .Where(item => (string)item!["itemType"]! == "TrustRankMaterial" && (int)item["itemId"]! == 1).Sum(item => (int)item!["amount"]!);
    static int[] Moods(Visitor school) => [.. school.Send("GET", "/characters").Body["characters"]!.AsArray().Select(card => (int)card!["condition"]!)];

    [Fact]
    public void Steps_come_in_their_order_and_are_paid_once()
    {
        Assert.Equal(Reason.ErrandChanged, Do(Ema).Code);
        Assert.Equal(Reason.None, Do(Towa).Code);
        Assert.Equal(1, StateOf(43));
        Assert.Equal(Reason.ErrandChanged, Do(Towa).Code);
        Assert.Equal(Reason.ErrandChanged, Do(Cucumbers).Code);      // only one at a time
        Assert.Equal(Reason.ErrandChanged, player.Send("PUT", "/quests/43/reset", """{"questId":43}""").Code);       // a special errand can't be canceled
        Assert.Equal(Reason.None, Do(Ema).Code);
        Assert.Equal(Reason.None, Do(433).Code);
        Assert.Equal(2, StateOf(43));
        Assert.Equal(Reason.ErrandChanged, Do(Towa).Code);
    }

    [Fact]
    public void Each_girl_keeps_her_part_of_an_errand()
    {
        const int TowaAndCat = 43, EmaAndCat = 44, MikotoAndCat = 45;
        Change(("card/0000000201", new { id = 201, characterId = 1350012 }), ("card/0000000202", new { id = 202, characterId = 1360012 }),
            ("card/0000000203", new { id = 203, characterId = 1550023 }));
        Assert.Empty(Scenes());
        foreach (int step in new[] { Towa, Ema, 433 }) Do(step);
        Assert.Equal([TowaAndCat, EmaAndCat, MikotoAndCat], Scenes());
        // The save now names one scene only, but the answer must still hold all three, each once
        // and in the order of the girls asked for.
        Change("extra-stories", new { ids = new[] { MikotoAndCat } });      // as in older saves
        Assert.Equal([TowaAndCat, EmaAndCat, MikotoAndCat], Scenes());

        int[] Scenes() =>
            [.. new[] { 35, 36, 55 }.SelectMany(girl => player.Send("GET", $"/character_stories/profiles/{girl}/characters").Body["extraStories"]!.AsArray())
                .Select(scene => (int)scene!["id"]!)];
    }

    [Fact]
    public void Thanks_cheer_up_for_a_day()
    {
        using var other = Enter();      // its girls have the same form every day, even without a reward
        Visitor[] schools = [player, other];
        foreach (var school in schools) school.Send("PATCH", "/login_bonuses");
        Assert.Equal(Reason.None, Do(Cucumbers).Code);
        Assert.True(Moods(player).Sum() > Moods(other).Sum());
        Pass(1);
        foreach (var school in schools) school.Send("PATCH", "/login_bonuses");
        // A day later the moods must agree card by card, not just in total.
        Assert.Equal(Moods(other), Moods(player));
    }

    [Fact]
    public void The_stone_figure_takes_its_pages_as_often_as_there_are_enough()
    {
        Change("items", """{"items":[{"itemType":"TrustRankMaterial","itemId":1,"amount":9,"expireAt":0}]}""");
        // The tuple is evaluated from left to right, so Pages is read after both payments: 8 of
        // the 9 pages are gone, and the 1 left is too few for a third try.
        Assert.Equal((Reason.None, Reason.None, 1), (Do(Jizo).Code, Do(Jizo).Code, Pages));
        Assert.Equal(Reason.ErrandChanged, Do(Jizo).Code);
        Assert.Equal(0, StateOf(45));
    }
}
