using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// An event in which all players collect an item together.
public class CollectingMobilisation
{
    public ulong id;
    public string itemType = "";
    public int itemId;
    public int amount; // of this player
    public int amountOfCuts; // the minimum for any reward
    public bool hasNewReward;
    public NextRewardInfo? nextReward;
    public List<ChapterInfo> chapters = [];
    public ulong totalAmount;
    public ulong totalAmountUpdatedAt; // Unix seconds, like all times here
    public List<CollectingMobilisationRewardSet>? rewardSets;
    public int announcementId;
    public ulong endAt;

    public bool BeforeCut => amount < amountOfCuts;
    public DateTime ChapterEndAt => LastToEnd?.EndAt ?? TimeUtil.FromUnixTime(0);
    public bool ChapterInHolding => TimeManager.Now < ChapterEndAt;
    public ChapterInfo? CurrentChapterInfo => chapters.Find(chapter => chapter.InHolding);
    public ChapterInfo? LastChapterInfo => CurrentChapterInfo ?? LastToEnd;
    public DateTime LastUpdateAt => TimeUtil.FromUnixTime((long)totalAmountUpdatedAt);

    ChapterInfo? LastToEnd => chapters.MaxBy(chapter => chapter.endAt);

    public class NextRewardInfo
    {
        public ulong remainingRequireAmount;
        public ulong requireAmount;
    }

    /// A chapter of the steps in which the item can be found.
    public class ChapterInfo
    {
        public int id;
        public ulong startAt;
        public ulong endAt;

        public DateTime StartAt => TimeUtil.FromUnixTime((long)startAt);
        public DateTime EndAt => TimeUtil.FromUnixTime((long)endAt);
        public bool InHolding => StartAt < TimeManager.Now && TimeManager.Now < EndAt;
        [JsonIgnore] public Master.OrivelleStairsChapter? ChapterMaster => Manager.Master.OrivelleStairsChapter.Get(id);
    }

    public class CollectingMobilisationRewardSet
    {
        public ulong requireAmount; // the total of all players
        public bool isNew;
        public List<Reward> rewards = [];

        public class Reward
        {
            public string giftableType = "";
            public int giftableId;
            public int quantity;
        }
    }
}
