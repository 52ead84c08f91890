/*
 * Checks which ways to get an item are offered, and how they close through matches, time,
 * purchases and limits. Ask builds the routes from a server answer, stores them in
 * Player.ItemObtainingRoute and returns the mapping of medal 1. The tests then change the store,
 * or play a match that does, and read the same mapping again, so it has to follow those changes.
 * Chapters, products and the cache share one end time, a minute after the school opens.
 */
using Quorvin.Scene;

namespace Quorvin.Model;

public sealed class ObtainingRouteTests : IDisposable
{
    readonly TestHost host = School.Open();
    /// <summary>
    /// Set in the constructor body, which runs after the field initializers, so it is measured on
    /// the clock of the opened school.
    /// </summary>
    readonly int later;
    /// <summary>
    /// Range takes a start and a count, so stages 10 to 29 give a medal for the first win, and
    /// stage 30 gives none.
    /// </summary>
    readonly IDisposable rows = R3.Disposable.Combine(
        School.With(Manager.Master.OrivelleStairsPointReward, Points(1, 100), Points(1, 200), Points(1, 300, bonus: true), Points(2, 100)),
        School.With(Manager.Master.OrivelleStairsGameStageFirstWinReward,
            [.. Enumerable.Range(10, 20)
                .Select(stage => new Master.OrivelleStairsGameStageFirstWinReward { gameStageId = stage, giftableType = "Item::Medal", giftableId = 1 })]),
        School.With(Manager.Master.ShopCategory, [new() { id = 4, title = "medals" }]),
        School.With(Manager.Master.ShopProductContent, [new() { productId = 40, giftableType = "Item::Medal", giftableId = 1 }]),
        School.With(Manager.Master.RankingPointReward, [new() { rankingId = 6, requireTotalRankingPoint = 50, giftableType = "Item::Medal", giftableId = 1 }]));

    public ObtainingRouteTests() => later = (int)TimeManager.ClientTimeStamp + 60;

    public void Dispose() => rows.Dispose();

    static Master.OrivelleStairsPointReward Points(int chapter, int points, bool bonus = false) =>
        new() { chapterId = chapter, requireTotalPoint = points, isBonus = bonus, giftableType = "Item::Medal", giftableId = 1 };

    ChapterState Chapter(uint id, bool isMain, int points = 0, bool locked = false, params uint[] stages) => new()
    {
        chapterId = id, isMain = isMain, endAt = later, totalPoint = points, chapterLocked = locked,
        gameStages = [.. stages.Select(stage => new GameStageState { gameStageId = stage })],
    };

    static GameStageDropInfo Drop(uint chapter, uint stage) => new() { isMain = true, chapterId = chapter, gameStageId = stage };

    /// <summary>
    /// Asks for two medals, though the tables give only the first. The second must still have a
    /// mapping, with no routes in it, instead of null.
    /// </summary>
    ItemObtainingRouteMapping Ask(ItemObtainingRouteBaseInfo info)
    {
        info.items = [new() { giftableType = "Item::Medal", giftableId = 1 }, new() { giftableType = "Item::Medal", giftableId = 2 }];
        info.cacheExpireAt = later;
        Player.ItemObtainingRoute.Set(new ItemObtainingRouteBuilder(info).Build());
        Assert.Empty(Player.ItemObtainingRoute.MappingByGiftableTypeAndId("Item::Medal", 2)!.AvailableChapterPointRoutes(true));
        return Player.ItemObtainingRoute.MappingByGiftableTypeAndId("Item::Medal", 1)!;
    }

    [Fact]
    public void Ways_close_after_a_match()
    {
        var ways = Ask(new() { chapters = [Chapter(1, true, 100, false, 10), Chapter(2, false, 0, false, 10, 11)],
            ranking = new() { rankingId = 6, endAt = later } });
        // Chapter 1 already has 100 points, so that reward is behind the player, and the one at
        // 300 is left out as a bonus. Only 200 remains.
        Assert.Equal([200], ways.AvailableChapterPointRoutes(true).Single().requireTotalPoints);
        Assert.Equal(2, ways.AvailableGameStageFirstWinRoutes(false).Count);

        // Plays no real match: it hands a finished result to the mode, whose Take must pass the
        // news on to the stored routes.
        void Play(MatchMode mode, OrivelleStairTopScene.Argument? place, params List<MatchReward> firstWin) => mode.Take(new(), new()
        {
            Result = new() { gainYell = 100, firstWinRewards = firstWin },
            MainMatchParam = new() { PreMainTotalEvaluationPoint = 100, StairSceneArgument = place },
            RankingMatchParam = new() { RankingId = 6 },
        });
        Play(new StairMode(), new() { stairArgument = new() { chapterId = 1, stageId = 10 } });
        // The 100 points held and the 100 from this match reach 200, which closes the point route.
        // No first-win reward was paid, so stage 10 stays open.
        Assert.Empty(ways.AvailableChapterPointRoutes(true));
        Assert.Single(ways.AvailableGameStageFirstWinRoutes(true));
        Play(new StairMode(), new() { eventArgument = new() { chapterId = 2, stageId = 10 } }, new MatchReward());
        // Stage 10 exists in both chapters. A first win in the event chapter closes it there and
        // leaves the main one alone, so the stage number by itself is not enough as a key.
        Assert.Single(ways.AvailableGameStageFirstWinRoutes(true));
        Assert.Equal(11u, ways.AvailableGameStageFirstWinRoutes(false).Single().gameStage.gameStageId);
        Assert.True(ways.AvailableRankingRoute()!.ExistsPointReward());
        Play(new RankingMode(), null);
        // The ranking reward needs 50 points. Matches on the stairs left it open; the ranking
        // match brings 100 and closes it.
        Assert.False(ways.AvailableRankingRoute()!.ExistsPointReward());

        // A limited chapter stays while a recovery remains. With none left, as in the second call,
        // its routes go.
        Player.ItemObtainingRoute.ExcludeLimitedChapters([new() { chapterId = 2, limit = new() { limitExistence = true, remainingRecoverCount = 1 } }]);
        Assert.Single(ways.AvailableGameStageFirstWinRoutes(false));
        Player.ItemObtainingRoute.ExcludeLimitedChapters([new() { chapterId = 2, limit = new() { limitExistence = true } }]);
        Assert.Empty(ways.AvailableGameStageFirstWinRoutes(false));
    }

    /// <summary>
    /// The letter l marks a locked chapter, and 9 is a chapter the server didn't send. With 3 and 4
    /// locked, the list goes on to 5, the first open one, and leaves out 6. In the second row 3 is
    /// open, and the list ends after 4.
    /// </summary>
    [Theory]
    [InlineData("3l 4l 5 6", "3 4 5")]
    [InlineData("3 4l 5", "3 4")]
    [InlineData("3l", "3")]
    [InlineData("9 3", "3")]
    public void Drops_lead_to_an_open_chapter(string drops, string found)
    {
        // All these chapters use stage 30, which has no first-win row, so only the drops lead to
        // them. Chapter 9 gets a drop below but no chapter here, and its route must vanish.
        var chapters = drops.Split(' ').Where(name => name != "9").Select(name => Chapter(uint.Parse(name.TrimEnd('l')), true, 0, name.EndsWith('l'), 30));
        var ways = Ask(new()
        {
            chapters = [.. chapters],
            gameStageDropRouteMappings =
            [new() { giftableType = "Item::Medal", giftableId = 1, routes = [.. drops.Split(' ').Select(name => Drop(uint.Parse(name.TrimEnd('l')), 30))] }],
        });
        Assert.Equal(found, string.Join(' ', ways.AvailableGameStageDropRoutes(true).Select(route => route.chapter.chapterId)));
        Assert.Empty(ways.AvailableGameStageDropRoutes(false));
    }

    [Fact]
    public void No_more_ways_than_anybody_reads()
    {
        var ways = Ask(new() { chapters = [Chapter(1, true, 0, true, 10, 11, 12, 13, 14, 15), Chapter(3, true, 0, false, 16, 17, 18, 19, 20)] });
        // Eleven stages would qualify, six in a locked chapter and five in an open one, but the
        // list is cut at 10.
        Assert.Equal(10, ways.AvailableGameStageFirstWinRoutes(true).Count);
        Assert.Null(ways.rankingRoute);
        host.World.Clock.Start += TimeSpan.FromSeconds(60);
        // At exactly the shared end time the cache still counts as valid, while the chapters are
        // already over. One second later the whole mapping is gone.
        Assert.True(Player.ItemObtainingRoute.IsValid());
        Assert.Empty(ways.AvailableGameStageFirstWinRoutes(true));
        host.World.Clock.Start += TimeSpan.FromSeconds(1);
        Assert.Null(Player.ItemObtainingRoute.MappingByGiftableTypeAndId("Item::Medal", 1));
    }

    [Fact]
    public void What_is_sold_out_is_no_way()
    {
        var ways = Ask(new()
        {
            shopProducts = [new() { productId = 40, categoryId = 4, endAt = later }, new() { productId = 40, categoryId = 99, endAt = later }],
            starShopRouteMappings =
            [new() { giftableType = "Item::Medal", giftableId = 1,
                routes = [new() { productId = "a", categoryId = 1, endAt = later }, new() { productId = "b", categoryId = 2, endAt = later }] }],
        });
        // Category 99 has no row in ShopCategory, so its product is dropped and one route is left.
        Assert.Equal("medals", ways.AvailableShopRoutes().Single().categoryTitle);
        // Without a totalCount the product has no limit and stays, even when reported here. It
        // goes when boughtCount reaches totalCount, 1 of 1.
        Player.ItemObtainingRoute.SoldOutShopProduct(new() { id = 40 });
        Assert.Single(ways.AvailableShopRoutes());
        Player.ItemObtainingRoute.SoldOutShopProduct(new() { id = 40, totalCount = 1, boughtCount = 1 });
        Assert.Empty(ways.AvailableShopRoutes());
        // The empty list says that category 1 has nothing left to sell, which removes a. Product b
        // belongs to category 2 and isn't touched.
        Player.ItemObtainingRoute.FilterSoldOutStarShopProduct([], 1);
        Assert.Equal("b", ways.AvailableStarShopRoutes().Single().productId);
    }
}
