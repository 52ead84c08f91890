namespace Quorvin.Network;

/// Gives up the adventure.
public class AdventureAbortTask() : ApiTask(Delete, "/adventures/delete");

/// Loads how far the player has come.
public class AdventureDetailTask(int adventureId) : ApiTask<AdventureDetail>(Get, $"/adventures/{adventureId}")
{
    public AdventureDetail? ResponseData => Answer;
}

/// Loads how this player and others reached an ending.
public class AdventureEndingDetailTask(int endingId) : ApiTask<AdventureAlbumPage>(Get, $"/adventures/endings/{endingId}")
{
    public AdventureAlbumPage? Response => Answer;
}

/// Loads all endings and which of them were reached.
public class AdventureEndingsTask() : ApiTask<AdventureAlbum>(Get, "/adventures/endings")
{
    public AdventureAlbum? Response => Answer;
}

/// Loads the opposing team.
public class AdventureEnemyOrderTask() : ApiTask<MatchDetail>(Get, "/adventures/squares/enemy_order")
{
    public MatchDetail? Response => Answer;
}

/// Sends the first companions and departs.
public class AdventureFirstScoutTask(List<AdventureScoutInfo> scouts) : ApiTask<AdventureDeparture>(Post, "/adventures/scouts")
{
    public AdventureDeparture? Response => Answer;

    protected override void PrepareRequest() => AddRequestBody("scouts", scouts);
}

/// Saves the line-up during the journey.
public class AdventureOrderUpdateTask(List<AdventureCharacterInfo> orderCharacters) : ApiTask<AdventureStep>(Post, "/adventures/order")
{
    public AdventureStep? Response => Answer;

    protected override void PrepareRequest() => AddRequestBody("orderCharacters", orderCharacters);
}

/// Claims the reward for discovering all endings.
public class AdventureReceiveEndingCompleteRewardTask()
    : ApiTask<AdventureCompletion>(Post, "/adventures/rewards/ending_complete")
{
    public long ReceivedAt => Answer?.endingCompleteRewardReceivedAt ?? 0;
}

/// Buys a tool for the next adventure.
public class AdventureShopPurchaseTask(int shopProductId, int amount)
    : ApiTask<AdventurePurchase>(Post, $"/adventures/shop_products/{shopProductId}/create")
{
    public AdventurePurchase? Response => Answer;

    protected override void PrepareRequest() => AddRequestBody("amount", amount);
}

/// Completes a map, and gets the next map or an ending.
public class AdventureSquareClearTask() : ApiTask<AdventureArrival>(Post, "/adventures/squares/clear")
{
    public AdventureArrival? Response => Answer;
}

/// Sends the player's choice at an event.
public class AdventureSquareEventTask(int choiceId) : ApiTask<AdventureStep>(Post, "/adventures/squares/event")
{
    public AdventureStep? Response => Answer;

    protected override void PrepareRequest() => AddRequestBody("adventureSquareEventChoiceId", choiceId);
}

/// Uses a tool.
public class AdventureSquareItemUseTask(int itemId) : ApiTask<AdventureStep>(Post, "/adventures/squares/use_support_item")
{
    public AdventureStep? Response => Answer;

    protected override void PrepareRequest() => AddRequestBody("itemAdventureSupportId", itemId);
}

/// Starts the match of a square. The match engine reads <see cref="ApiTask.ResponseText"/>.
public class AdventureSquareMatchPlayBallTask() : ApiTask(Post, "/adventures/squares/match");

/// Moves to the next square.
public class AdventureSquareMoveTask(int targetSquareId) : ApiTask<AdventureStep>(Post, $"/adventures/squares/{targetSquareId}/move")
{
    public AdventureStep? Response => Answer;
}

/// Takes the reward on a square.
public class AdventureSquareRewardTask() : ApiTask<AdventureStep>(Post, "/adventures/squares/reward")
{
    public AdventureStep? Response => Answer;
}

/// Adds a companion during the journey, or declines the offer.
public class AdventureSquareScoutTask(AdventureScoutInfo scout) : ApiTask<AdventureStep>(Post, "/adventures/squares/scout")
{
    public AdventureStep? Response => Answer;

    protected override void PrepareRequest()
    {
        if (scout.adventureSquareContentId == 0) return;
        AddRequestBody("adventureSquareContentId", scout.adventureSquareContentId);
        AddRequestBody("userCharacterId", scout.userCharacterId);
    }
}

/// Chooses the tools to take along.
public class AdventureSupportItemCarryInTask(int adventureId, int[] itemIds)
    : ApiTask<AdventureDeparture>(Post, $"/adventures/{adventureId}/support_items")
{
    public AdventureDeparture? Response => Answer;

    protected override void PrepareRequest() => AddRequestBody("itemAdventureSupportIds", itemIds);
}

/// Loads the current adventure.
public class AdventuresTask() : ApiTask<PlayerAdventure>(Get, "/adventures")
{
    protected override void UpdateModel() => Player.Adventure.Set(Answer);
}
