namespace Quorvin.Network;

/// Gives the adventure up.
public class AdventureAbortTask() : ApiTask(Delete, "/adventures/delete");

/// How far the player has come.
public class AdventureDetailTask(int adventureId) : ApiTask<AdventureDetail>(Get, $"/adventures/{adventureId}")
{
    public AdventureDetail? ResponseData => Answer;
}

/// How the player and others came to an ending.
public class AdventureEndingDetailTask(int endingId) : ApiTask<AdventureAlbumPage>(Get, $"/adventures/endings/{endingId}")
{
    public AdventureAlbumPage? Response => Answer;
}

/// The endings that there are, and those reached.
public class AdventureEndingsTask() : ApiTask<AdventureAlbum>(Get, "/adventures/endings")
{
    public AdventureAlbum? Response => Answer;
}

/// The team that stands in the way.
public class AdventureEnemyOrderTask() : ApiTask<MatchDetail>(Get, "/adventures/squares/enemy_order")
{
    public MatchDetail? Response => Answer;
}

/// Chooses the team that sets out.
public class AdventureFirstScoutTask(List<AdventureScoutInfo> scouts) : ApiTask<AdventureDeparture>(Post, "/adventures/scouts")
{
    public AdventureDeparture? Response => Answer;

    protected override void PrepareRequest() => AddRequestBody("scouts", scouts);
}

/// Changes the line-up on the way.
public class AdventureOrderUpdateTask(List<AdventureCharacterInfo> orderCharacters) : ApiTask<AdventureStep>(Post, "/adventures/order")
{
    public AdventureStep? Response => Answer;

    protected override void PrepareRequest() => AddRequestBody("orderCharacters", orderCharacters);
}

/// Takes the reward for having seen all endings.
public class AdventureReceiveEndingCompleteRewardTask()
    : ApiTask<AdventureCompletion>(Post, "/adventures/rewards/ending_complete")
{
    public long ReceivedAt => Answer?.endingCompleteRewardReceivedAt ?? 0;
}

/// Buys something for the next adventure.
public class AdventureShopPurchaseTask(int shopProductId, int amount)
    : ApiTask<AdventurePurchase>(Post, $"/adventures/shop_products/{shopProductId}/create")
{
    public AdventurePurchase? Response => Answer;

    protected override void PrepareRequest() => AddRequestBody("amount", amount);
}

/// Reaches the end of a map: the next one, or an ending.
public class AdventureSquareClearTask() : ApiTask<AdventureArrival>(Post, "/adventures/squares/clear")
{
    public AdventureArrival? Response => Answer;
}

/// Decides what to do at an event.
public class AdventureSquareEventTask(int choiceId) : ApiTask<AdventureStep>(Post, "/adventures/squares/event")
{
    public AdventureStep? Response => Answer;

    protected override void PrepareRequest() => AddRequestBody("adventureSquareEventChoiceId", choiceId);
}

/// Uses something from the pack.
public class AdventureSquareItemUseTask(int itemId) : ApiTask<AdventureStep>(Post, "/adventures/squares/use_support_item")
{
    public AdventureStep? Response => Answer;

    protected override void PrepareRequest() => AddRequestBody("itemAdventureSupportId", itemId);
}

/// Starts the match of a square. The match engine reads <see cref="ApiTask.ResponseText"/>.
public class AdventureSquareMatchPlayBallTask() : ApiTask(Post, "/adventures/squares/match");

/// Goes on to the next square.
public class AdventureSquareMoveTask(int targetSquareId) : ApiTask<AdventureStep>(Post, $"/adventures/squares/{targetSquareId}/move")
{
    public AdventureStep? Response => Answer;
}

/// Takes what lies on a square.
public class AdventureSquareRewardTask() : ApiTask<AdventureStep>(Post, "/adventures/squares/reward")
{
    public AdventureStep? Response => Answer;
}

/// Takes somebody into the team on the way, or nobody.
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

/// Packs what helps on the way.
public class AdventureSupportItemCarryInTask(int adventureId, int[] itemIds)
    : ApiTask<AdventureDeparture>(Post, $"/adventures/{adventureId}/support_items")
{
    public AdventureDeparture? Response => Answer;

    protected override void PrepareRequest() => AddRequestBody("itemAdventureSupportIds", itemIds);
}

/// The adventure that is on.
public class AdventuresTask() : ApiTask<PlayerAdventure>(Get, "/adventures")
{
    protected override void UpdateModel() => Player.Adventure.Set(Answer);
}
