/*
 * Books victories in bulk for games that are already cleared, without playing them. Skip checks
 * the request, pays with free skips first and tickets for the rest, works out stamina and drinks,
 * and then has StairMatches.Skip add each victory to one shared result. CanSkip is the rule for
 * both requests and BestPlace.
 */
using Quorvin.Model.Master;
using Quorvin.Model.OrivelleStairs;
using Quorvin.Scene.Stair;

namespace Quorvin.LocalServer;

/// Skips games that the player has won before.
sealed class Skips : Feature
{
    const int MostAtOnce = 99, Drink = 901;

    public Skips()
    {
        Post("/orivelle_stairs/game_stages/{0}/skip", c => Skip(c, Stages.Of(c, c.Number(0)), c.Number("skipCount")));
    }

    static int FreeToday(Call c) => c.Content.Record<MatchRules>().skip.free;

    /// The free skips, shared by all chapters.
    public static SkipFreeTicket FreeTickets(Call c) =>
        new() { amount = Math.Max(0, FreeToday(c) - c.Save.Stair.freeSkips.On(c.Today)), amountMax = FreeToday(c) };

    /// The strongest opponent on the steps whose game can be skipped. Null when there is none.
    public static string? BestPlace(Call c) =>
        Master.OrivelleStairsGameStage.Where(stage => Stairs.IsMain(stage.chapterId) && CanSkip(c, stage))
            .MaxBy(stage => Fixtures.SchoolOf(c.Content, stage).strength) is { } best ? $"match/{best.chapterId}/{best.id}" : null;

    /// <summary>
    /// A negative requirement doesn't match and so rules out skipping. The price has to be stamina,
    /// because Skip calculates with nothing else; this check is also why it can read the price
    /// without a null test.
    /// </summary>
    static bool CanSkip(Call c, OrivelleStairsGameStage stage) => c.Save.Stair.stages.GetValueOrDefault(stage.id) is { cleared: true } record
        && stage is { canRematchAlreadyCleared: true, requireMatchGradeForSkip: >= 0 and var wanted } && record.mostCheers >= wanted
        && stage.Price?.IsAct() == true;

    static MatchSkipResult Skip(Call c, OrivelleStairsGameStage stage, int count)
    {
        Refusal.Unless(count is > 0 and <= MostAtOnce && CanSkip(c, stage), Reason.NotPossible);
        int price = stage.Price!.amount;
        // Checks the whole count, so a batch larger than the victories left is refused instead of
        // shortened.
        ChapterLimits.Check(c, stage.chapterId, count);

        // With 3 free skips left, 5 skips use those 3 and cost 2 tickets.
        int free = Math.Min(FreeTickets(c).amount, count);
        if (free < count) Prices.Pay(c, ItemType.SkipTicket, ItemSkipTicket.Usual, count - free);
        c.Save.Stair.freeSkips.Add(c.Today, free);
        var user = Club.Settled(c);
        int youthPoints = StairMatches.YouthPointsOf(c, stage);
        // Drinks take part only if the request names a recovery item; otherwise the calculation
        // sees none.
        int drinks = c.Has("recoverItemId") ? Prices.Held(c, ItemType.RecoverItem, Drink) : 0;
        var way = SkipInformation.Calculate(user, user.act, price, youthPoints, count, drinks);
        // The calculation can come out at fewer skips than wanted, and then the request is
        // refused.
        Refusal.Unless(way.SkipCount == count, Reason.NoStamina);
        if (way.UseDrinkCount > 0) Prices.Pay(c, ItemType.RecoverItem, Drink, way.UseDrinkCount);

        var result = new MatchSkipResult { user = user, stadiumId = Fixtures.Of(c.Content, stage).stadiumId };
        for (int i = 1; i <= count; i++) StairMatches.Skip(c, stage, i, result);
        // The calculation has already found the stamina that is left, so it is set, not
        // subtracted. CountStamina gets the full price: 3 skips at 10 count as 30.
        user.act = way.Act;
        Prices.CountStamina(c, price * count);
        Missions.Count(c, MissionType.Skip, count);
        Missions.Count(c, MissionType.MatchPlay, count);
        Missions.Count(c, MissionType.MatchWin, count);
        return result;
    }
}
