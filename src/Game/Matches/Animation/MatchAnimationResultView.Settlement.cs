using Quorvin.Match;

namespace Quorvin.Scene;

/// Brings what the server says of a finished match into the result's argument, and from there into what the game knows of
/// the player. In this order: the second step reads what the first has written.
public sealed partial class MatchAnimationResultView
{
    const string ActSpentTwice = "残元気が消費元気より少ないのに試合が実行されました", ItemSpentTwice = "残アイテムが消費アイテムより少ないのに試合が実行されました";

    public static void ResultSetAfter(MatchGameSetContent data, MatchCommon.MatchType matchType, MatchResultScene.Argument result)
    {
        (result.AfterUser, result.Result, result.IsVictoryPerMatch) = (data.User, data.Result, data.Result!.isClearWinCondition);
        ResultReflectionVictoryCondition(result);
        result.ScarecrowMatchParam.AfterRank = matchType == MatchCommon.MatchType.Scarecrow ? data.ScarecrowResult?.GetRankInAllRanking() ?? 0 : 0;
        result.RankingMatchParam.AfterRank = matchType == MatchCommon.MatchType.RankingMatch ? data.RankingResult?.ranked ?? 0 : 0;
        result.LeagueMatchParam = matchType == MatchCommon.MatchType.LeagueMatch && data.LeagueMatchResult is { } league
            ? new()
            {
                vipRate = league.vipRate,
                leagueMatchLevelId = league.leagueMatchLevelId,
                continuousClearSetBonusRate = league.continuousClearSetBonusRate,
                isVipTopChallengeCleared = league.isVipTopChallengeCleared,
            }
            : default;
        result.AdventureMatchParam = new()
        {
            isClearWinCondition = data.Result.isClearWinCondition,
            resource = matchType == MatchCommon.MatchType.Adventure ? data.AdventureResult?.resource : null,
        };
        if (!TutorialData.GetTutorialFinished() || matchType is not (MatchCommon.MatchType.Competition or MatchCommon.MatchType.Main) || data.Result.trustPointDetails is not { } trust) return;
        result.AfterTrustPointDetails = trust;
        Log.Info($"信頼度（試合後）[profileid:{trust.characterProfileId}, trustpoint:{trust.trustPoint}]");
    }

    /// For the tutorial, where the result is known before the match.
    public static void ResultSetTutorial(MatchGameSetContent data, MatchCommon.MatchType matchType, MatchResultScene.Argument result)
    {
        (result.AfterUser, result.Result, result.IsVictoryPerMatch) = (data.User, data.Result, data.Result!.isClearWinCondition);
        result.RankingMatchParam.AfterRank = matchType == MatchCommon.MatchType.RankingMatch ? data.RankingResult?.ranked ?? 0 : 0;
    }

    public static void UserSet(MatchGameSetContent data, MatchResultScene.Argument result, int orivelleStairsGameStageRequireResourceId, int resourceAmount)
    {
        if (Master.OrivelleStairsGameStageRequireResource.Get(orivelleStairsGameStageRequireResourceId) is { } price && !price.IsAct()) PayItem(price, resourceAmount, data, result);
        // The new rank comes with its animation. Until then the old one stays, but the match has been paid.
        else if (result.IsYouthRankUp && Player.User.User is { } before) Player.User.Set(new() { user = Paid(before, result.RestoreGame ? 0 : resourceAmount) });
        else Player.User.Set(new() { user = data.User });

        if (result.IsYouthRankUp) MatchTopYouthRankup.SetYouthRankuped(1);
        if (result.MatchType != MatchCommon.MatchType.Adventure) SetRewards(data.Result!);
        Player.ItemObtainingRoute.Gameset(result);
        if (TutorialData.GetTutorialFinished() && result.AfterTrustPointDetails is { characterProfileId: not 0, trustPoint: not 0 } trust)
            Player.CharacterProfiles.SetTrustPoint(trust.characterProfileId, trust.trustPoint);
    }

    /// Adds what the player got at once. The server has booked it already.
    public static void SetRewards(Model.MatchResult data)
    {
        foreach (var reward in data.DirectEarnRewards)
            if (reward.IsCharacter) AddCards(reward);
            else if (Item.GetGiftableType(reward.giftableType) == GiftableType.Item)
                Player.Item.Data?.AddItem(new() { ItemType = Item.GetItemType(reward.giftableType), ItemId = reward.giftableId, Amount = reward.quantity });
    }

    // A victory that misses the condition counts as none.
    static void ResultReflectionVictoryCondition(MatchResultScene.Argument result)
    {
        if (result.VictoryConditionState is { } state) state.winningStreakCurrentCount = result is { IsVictory: true, IsVictoryPerMatch: true } ? state.winningStreakCurrentCount + 1 : 0;
    }

    static User Paid(User before, int amount)
    {
        var user = before.Copy();
        if (user.CurrentAct < amount) Log.Error(ActSpentTwice);
        user.ConsumeAct(amount);
        return user;
    }

    // The items of a match that was taken up again were fetched after it had been paid.
    static void PayItem(Model.Master.OrivelleStairsGameStageRequireResource price, int amount, MatchGameSetContent data, MatchResultScene.Argument result)
    {
        if (!result.RestoreGame && Player.Item.Data?.GetByItemId(Item.GetItemType(price.resourceType), price.resourceId) is { } item)
        {
            if (item.Amount < amount) Log.Error(ItemSpentTwice);
            item.Amount = Math.Max(0, item.Amount - amount);
        }
        Player.User.Set(new() { user = data.User });
    }

    static void AddCards(MatchReward reward)
    {
        if (Master.Character.Get(reward.giftableId) is not { } card) return;
        if (card.IsMaterial()) Player.MaterialCharacter.Add(card.id, reward.quantity);
        else for (int n = 0; n < reward.quantity; n++) Player.Character.Characters.Add(card.CreateCharacter(1));
    }
}
