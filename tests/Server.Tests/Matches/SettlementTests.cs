/*
 * Settles a finished match against an answer of the server and checks what becomes of the result
 * and of the player's data. The constructor fills the static Player with known values, a test then
 * changes the fields result and answer, and Settle hands both to MatchExit, first for the result
 * and then for the user. The test framework builds a new instance for each case, so the two fields
 * start fresh, while Player is shared and has to be set anew.
 */
using Quorvin.LocalServer;
using Quorvin.Match;
using Quorvin.Match.VictoryCondition;
using Quorvin.Model;
using Quorvin.Scene;
using MatchType = Quorvin.Match.MatchCommon.MatchType;

namespace Quorvin;

/// How the answer to a finished match changes its result and the player's data.
public sealed class SettlementTests
{
    const int Cost = 6, Partner = 1;

    readonly MatchResultScene.Argument result = new()
    {
        MatchType = MatchType.Main, PreYouthRank = 1, InningScores = new() { top = [2], bottom = [1] },
        VictoryConditionType = Common.Type.WinningStreak,
        VictoryConditionState = new() { winningStreakCurrentCount = 1, winningStreakConditionCount = 2 },
    };

    readonly MatchGameSetContent answer =
        new() { User = new() { youthRank = 1, act = 40, actMax = 60 }, Result = new() { dropRewards = [], isClearWinCondition = true } };

    /// <summary>
    /// The stored act of 50 differs from the 40 in the answer and from 50 - 6 = 44, so the number
    /// tells a test which of them was taken.
    /// </summary>
    public SettlementTests()
    {
        _ = new TestHost();
        Modes.Enter();
        SharedConstants.I = new GameContent(GameServer.FindAssets(), "ja").Constants;
        Player.TutorialProgress.Set(new() { finished = true });
        Player.User.Set(new() { user = new() { youthRank = 1, act = 50, actMax = 60, actUpdatedAt = TimeManager.ClientTimeStamp } });
        Player.Item.Set(new());
        Player.Character.Set(new() { characters = [] });
        Player.MaterialCharacter.Set(new() { materials = [] });
        Player.CharacterProfiles.Set(new() { characterProfiles = [new() { characterProfileId = Partner, trustPoint = 5 }] });
    }

    void Settle(int price = 0, int amount = Cost)
    {
        MatchExit.ResultSetAfter(answer, result);
        MatchExit.UserSet(answer.User, result, price, amount);
    }

    /// <summary>
    /// The match ends runs to 1, and the streak starts at 1 of 2. A win that meets the condition
    /// raises it to 2; a win that does not, a draw and a loss set it to 0, but just that win leaves
    /// the stage open.
    /// </summary>
    [Theory]
    [InlineData(2, true, 2, false)]
    [InlineData(2, false, 0, true)]       // won, but without the stage's condition
    [InlineData(1, true, 0, false)]
    [InlineData(0, true, 0, false)]
    public void Only_a_victory_that_meets_the_condition_goes_on_with_the_streak(int runs, bool met, int streak, bool isOpenAfterVictory)
    {
        (result.InningScores!.top, answer.Result!.isClearWinCondition) = ([runs], met);
        // Read before Settle, so the count must change in this same object; a new state put into
        // the result would go unseen here.
        var state = result.VictoryConditionState!;
        Settle();
        Assert.Equal((streak, isOpenAfterVictory), (state.winningStreakCurrentCount, result.LeavesStageOpen));
    }

    /// The new rank is shown separately on the result screen.
    [Theory]
    [InlineData(1, false, 40)]
    [InlineData(2, false, 44)]
    [InlineData(2, true, 50)]       // the items of a resumed match were loaded after the price was paid
    [InlineData(2, false, 50, 105)]     // the match cost coins
    public void The_player_keeps_her_old_rank_until_the_new_one_is_shown(int rank, bool resumed, int act, int price = 0)
    {
        Player.Item.AddReward("Item::Medal", 5, Cost);
        (answer.User!.youthRank, result.RestoreGame) = (rank, resumed);
        // Rank 1 equals PreYouthRank, so act becomes the 40 of the answer. With rank 2 the old
        // user stays and pays 50 - 6 = 44, or nothing when the match was resumed or medals pay for
        // it.
        Settle(price);
        Assert.Equal((1, act), (Player.User.User!.youthRank, Player.User.User.act));
        Assert.Same(answer.User, result.AfterUser);
    }

    [Theory]
    [InlineData(2, false, 50, 20)]
    [InlineData(2, true, 20, 20)]
    [InlineData(1, false, 50, 50)]
    [InlineData(1, true, 20, 50)]
    public void A_draw_gives_back_the_coins_that_it_has_cost(int runs, bool resumed, int before, int after)
    {
        // A win at 2 to 1 keeps the price: 50 - 30 = 20. A resumed match starts with the 20 left
        // after paying, so a win changes nothing and a draw at 1 to 1 adds 30 to make 50.
        const int Price = 105, Coins = 5;
        (result.InningScores!.top, result.RestoreGame) = ([runs], resumed);
        Player.Item.AddReward("Item::Medal", Coins, before);
        Settle(Price, 30);
        Assert.Equal(after, Player.Item.Data!.GetItemAmount(ItemType.Medal, Coins));
    }

    [Fact]
    public void Rewards_are_in_the_bag_at_once()
    {
        answer.Result!.dropRewards =
        [
            new() { giftableType = "Item::GachaTicket", giftableId = 1, quantity = 3 },
            new() { giftableType = "Character", giftableId = 1050011, quantity = 2 },
            new() { giftableType = "Character", giftableId = 2000011, quantity = 2 },
            new() { giftableType = "Character", giftableId = 999, quantity = 1 },
            new() { giftableType = "PointResource::Star", quantity = 5 },
        ];
        answer.Result.trustPointDetails = new() { characterProfileId = Partner, trustPoint = 30 };
        Settle();
        // The four copies of the first two characters become two characters and two materials, and
        // id 999 adds to neither.
        Assert.Equal((3, 2, 2), (Player.Item.Data!.GetItemAmount(ItemType.GachaTicket, 1), Player.Character.Characters.Count,
            Player.MaterialCharacter.Materials.Sum(stack => stack.amount)));
        // The answer carries the new total, so 5 becomes 30 and not 35.
        Assert.Equal(30, Player.CharacterProfiles.GetByProfileId(Partner)!.trustPoint);
    }

    [Fact]
    public void Each_mode_takes_its_own_part()
    {
        answer.RankingResult = new() { ranked = 7 };
        answer.ScarecrowResult = new() { rankings = [new() { rankingType = 2, rank = 3 }, new() { rankingType = 1, rank = 9 }] };
        answer.LeagueMatchResult = new() { vipRate = 120 };
        answer.AdventureResult = new() { resource = new() };
        LuaHelper.Script.Run("function GetScarecrowScoreLogs() return {} end");
        // The answer holds the parts of all modes each time, and a fresh result shows which one
        // its mode takes. Scarecrow looks for its RankingType 2 and so finds rank 3, not 9.
        var taken = new[] { MatchType.RankingMatch, MatchType.Scarecrow, MatchType.LeagueMatch, MatchType.Adventure, MatchType.Main }.Select(type =>
        {
            var result = new MatchResultScene.Argument { MatchType = type, ScarecrowMatchParam = new() { RankingType = 2 } };
            MatchExit.ResultSetAfter(answer, result);
            return (result.RankingMatchParam.AfterRank, result.ScarecrowMatchParam.AfterRank, result.LeagueMatchParam.vipRate,
                result.AdventureMatchParam.resource != null);
        });
        Assert.Equal([(7, 0, 0, false), (0, 3, 0, false), (0, 0, 120, false), (0, 0, 0, true), (0, 0, 0, false)], taken);
    }

    /// <summary>
    /// Condition 0 leaves the choice to the streak; the others decide by themselves, as 103 does
    /// despite a streak of 2.
    /// </summary>
    [Theory]
    [InlineData(0, 1, Common.Type.OneWin)]
    [InlineData(0, 2, Common.Type.WinningStreak)]
    [InlineData(103, 2, Common.Type.Loss)]
    [InlineData(203, 1, Common.Type.Gain)]
    [InlineData(302, 1, Common.Type.GainLoss)]
    public void A_stage_tells_what_it_takes_to_clear_it(int condition, int streak, Common.Type type) => Assert.Equal(type, Common.GetType(condition, streak));
}
