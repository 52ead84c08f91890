namespace Quorvin.Scene;

/// Copies the server's answer into the argument of the result, and from there into the player's data.
public static partial class MatchExit
{
    public static void ResultSetAfter(MatchGameSetContent answer, MatchResultScene.Argument result)
    {
        (result.AfterUser, result.Result, result.IsVictoryPerMatch) = (answer.User, answer.Result, answer.Result!.isClearWinCondition);
        // A win without the stage's condition doesn't count as one.
        if (result.VictoryConditionState is { } state)
            state.winningStreakCurrentCount = result is { IsVictory: true, IsVictoryPerMatch: true } ? state.winningStreakCurrentCount + 1 : 0;
        result.Mode.Take(answer, result);
        if (!result.Mode.BringsTrust || answer.Result.trustPointDetails is not { } trust) return;
        result.AfterTrustPointDetails = trust;
        Log.Info($"Trust of {trust.characterProfileId} after the match: {trust.trustPoint}");
    }

    public static void UserSet(User? user, MatchResultScene.Argument result, int orivelleStairsGameStageRequireResourceId, int resourceAmount)
    {
        bool isGivenBack = result.IsDraw && result.Mode.GivesBackDraws;
        int stamina = result.RestoreGame || isGivenBack ? 0 : resourceAmount;
        if (Master.OrivelleStairsGameStageRequireResource.Get(orivelleStairsGameStageRequireResourceId) is { } price && !price.IsAct())
        {
            PayItem(price, resourceAmount, result);
            if (isGivenBack) Player.Item.AddReward(price.resourceType, price.resourceId, resourceAmount);
            stamina = 0;
        }
        // The new rank is shown by its animation, so the old one stays until then. The price of the match is booked now.
        Player.User.Set(new() { user = result.IsYouthRankUp && Player.User.User is { } before ? Paid(before, stamina) : user });

        if (result.Mode.IsForClub) SetRewards(result.Result!);
        if (result.AfterTrustPointDetails is { characterProfileId: not 0, trustPoint: not 0 } trust)
            Player.CharacterProfiles.SetTrustPoint(trust.characterProfileId, trust.trustPoint);
    }

    /// Adds the rewards to the player's data. The server has booked them already.
    static void SetRewards(Model.MatchResult won)
    {
        foreach (var reward in won.DirectEarnRewards.Concat(won.firstWinRewards).Concat(won.yellRewards))
            if (reward.IsCharacter) AddCards(reward);
            else Player.Item.AddReward(reward.giftableType, reward.giftableId, reward.quantity);
    }

    static User Paid(User before, int amount)
    {
        var user = before.Copy();
        if (user.CurrentAct < amount) Log.Error("The match cost more stamina than the player had");
        user.ConsumeAct(amount);
        return user;
    }

    // For a resumed match, the items were loaded after the price was paid.
    static void PayItem(Model.Master.OrivelleStairsGameStageRequireResource price, int amount, MatchResultScene.Argument result)
    {
        if (result.RestoreGame || Player.Item.Data?.GetByItemId(Item.GetItemType(price.resourceType), price.resourceId) is not { } item) return;
        if (item.Amount < amount) Log.Error("The match cost more of an item than the player had");
        item.Amount = Math.Max(0, item.Amount - amount);
    }

    static void AddCards(MatchReward reward)
    {
        if (Master.Character.Get(reward.giftableId) is not { } card) return;
        if (card.IsMaterial()) Player.MaterialCharacter.Add(card.id, reward.quantity);
        else for (int n = 0; n < reward.quantity; n++) Player.Character.Characters.Add(card.CreateCharacter(1));
    }
}
