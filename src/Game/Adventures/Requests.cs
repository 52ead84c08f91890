namespace Quorvin.Network;

/// Gives the adventure up.
public class AdventureAbortTask() : ApiTask(Delete, "/adventures/delete");

/// How far the player has come.
public class AdventureDetailTask(int adventureId) : ApiTask<AdventureDetail>(Get, $"/adventures/{adventureId}")
{
    public AdventureDetail? ResponseData => Answer;
}

/// How the player and others came to an ending.
public class AdventureEndingDetailTask(int endingId) : ApiTask<AdventureEndingDetailTask.ResponseData>(Get, $"/adventures/endings/{endingId}")
{
    public sealed class ResponseData
    {
        public List<AdventureEndingRecord> endingRecords = [];
        public List<AdventureEndingRecordForAll> otherEndingRecords = [];
    }

    public ResponseData? Response => Answer;
}

/// The endings that there are, and those reached.
public class AdventureEndingsTask() : ApiTask<AdventureEndingsTask.ResponseData>(Get, "/adventures/endings")
{
    public sealed class ResponseData
    {
        public List<int> allAdventureEndingIds = [];
        public List<AdventureEndingInfo> endings = [];
    }

    public ResponseData? Response => Answer;
}

/// The team that stands in the way.
public class AdventureEnemyOrderTask() : ApiTask<MatchDetail>(Get, "/adventures/squares/enemy_order")
{
    public MatchDetail? Response => Answer;
}

/// Chooses the team that sets out.
public class AdventureFirstScoutTask(List<AdventureScoutInfo> scouts) : ApiTask<AdventureFirstScoutTask.ResponseData>(Post, "/adventures/scouts")
{
    public sealed class ResponseData
    {
        public string state = "";
        public List<AdventureSquaresInfo> squares = [];
        public List<AdventureCharacterInfo> orderCharacters = [];
        public AdventureInfo? resource;
    }

    public ResponseData? Response => Answer;

    protected override void PrepareRequest() => AddRequestBody("scouts", scouts);
}

/// Changes the line-up on the way.
public class AdventureOrderUpdateTask(List<AdventureCharacterInfo> orderCharacters) : ApiTask<AdventureOrderUpdateTask.ResponseData>(Post, "/adventures/order")
{
    public sealed class ResponseData
    {
        public List<AdventureCharacterInfo> orderCharacters = [];
    }

    public ResponseData? Response => Answer;

    protected override void PrepareRequest() => AddRequestBody("orderCharacters", orderCharacters);
}

/// Takes the reward for having seen all endings.
public class AdventureReceiveEndingCompleteRewardTask()
    : ApiTask<AdventureReceiveEndingCompleteRewardTask.ResponseData>(Post, "/adventures/rewards/ending_complete")
{
    public sealed class ResponseData
    {
        public long endingCompleteRewardReceivedAt;
    }

    public long ReceivedAt => Answer?.endingCompleteRewardReceivedAt ?? 0;
}

public sealed class AdventureRewardResponse
{
    public List<AdventureItemInfo> rewards = [];
    public AdventureInfo? resource;
}

/// Who joins the team for an offer.
public class AdventureScoutInfo
{
    public int adventureSquareContentId;
    public ulong userCharacterId;
}

/// Buys something for the next adventure.
public class AdventureShopPurchaseTask(int shopProductId, int amount)
    : ApiTask<AdventureShopPurchaseTask.ResponseData>(Post, $"/adventures/shop_products/{shopProductId}/create")
{
    public sealed class ResponseData
    {
        public Item? item;
    }

    public ResponseData? Response => Answer;

    protected override void PrepareRequest() => AddRequestBody("amount", amount);
}

/// Reaches the end of a map: the next one, or an ending.
public class AdventureSquareClearTask() : ApiTask<AdventureSquareClearTask.ResponseData>(Post, "/adventures/squares/clear")
{
    public sealed class ResponseData
    {
        public AdventureEndingResultInfo? ending;
        public SquareList? next;
    }

    public sealed class SquareList
    {
        public List<AdventureSquaresInfo> squares = [];
    }

    public ResponseData? Response => Answer;
}

/// Decides what to do at an event.
public class AdventureSquareEventTask(int choiceId) : ApiTask<AdventureRewardResponse>(Post, "/adventures/squares/event")
{
    public AdventureRewardResponse? Response => Answer;

    protected override void PrepareRequest() => AddRequestBody("adventureSquareEventChoiceId", choiceId);
}

/// Uses something from the pack.
public class AdventureSquareItemUseTask(int itemId) : ApiTask<AdventureSquareItemUseTask.ResponseData>(Post, "/adventures/squares/use_support_item")
{
    public sealed class ResponseData
    {
        public AdventureSquaresInfo? square;
        public AdventureInfo? resource;
    }

    public ResponseData? Response => Answer;

    protected override void PrepareRequest() => AddRequestBody("itemAdventureSupportId", itemId);
}

/// Starts the match of a square. The match engine reads <see cref="ApiTask.ResponseText"/>.
public class AdventureSquareMatchPlayBallTask() : ApiTask(Post, "/adventures/squares/match");

/// Goes on to the next square.
public class AdventureSquareMoveTask(int targetSquareId) : ApiTask<AdventureSquareMoveTask.ResponseData>(Post, $"/adventures/squares/{targetSquareId}/move")
{
    public sealed class ResponseData
    {
        public int currentAdventureSquareId;
        public AdventureSquaresInfo? square;
    }

    public ResponseData? Response => Answer;
}

/// Takes what lies on a square.
public class AdventureSquareRewardTask() : ApiTask<AdventureRewardResponse>(Post, "/adventures/squares/reward")
{
    public AdventureRewardResponse? Response => Answer;
}

/// Takes somebody into the team on the way, or nobody.
public class AdventureSquareScoutTask(AdventureScoutInfo scout) : ApiTask<AdventureSquareScoutTask.ResponseData>(Post, "/adventures/squares/scout")
{
    public sealed class ResponseData
    {
        public List<AdventureCharacterInfo> orderCharacters = [];
        public AdventureInfo? resource;
    }

    public ResponseData? Response => Answer;

    protected override void PrepareRequest()
    {
        if (scout.adventureSquareContentId == 0) return;
        AddRequestBody("adventureSquareContentId", scout.adventureSquareContentId);
        AddRequestBody("userCharacterId", scout.userCharacterId);
    }
}

/// Packs what helps on the way.
public class AdventureSupportItemCarryInTask(int adventureId, int[] itemIds)
    : ApiTask<AdventureSupportItemCarryInTask.ResponseData>(Post, $"/adventures/{adventureId}/support_items")
{
    public sealed class ResponseData
    {
        public string state = "";
        public FirstScoutInfo[] firstScouts = [];
        public AdventureInfo? resource;
    }

    public ResponseData? Response => Answer;

    protected override void PrepareRequest() => AddRequestBody("itemAdventureSupportIds", itemIds);
}

/// The adventure that is on.
public class AdventuresTask() : ApiTask<PlayerAdventure>(Get, "/adventures")
{
    protected override void UpdateModel() => Player.Adventure.Set(Answer);
}
