namespace Quorvin.Model;

/// The player's progress in the adventure.
public class AdventureDetail
{
    /// The states: packing, choosing the first companions, on the way.
    public const string SetUp = "support_item", FirstScout = "first_scout", InPlay = "playing";

    public int rewardAchievementRate;
    public int endingAchievementRate;
    public int[] playedAdventureSquareIds = [];
    public string state = "";
    public int currentAdventureSquareId; // 0 at the start of a map
    public FirstScoutInfo[] firstScouts = [];
    public List<AdventureSquaresInfo> squares = [];
    public List<AdventureCharacterInfo> orderCharacters = [];
    public List<AdventureDefaultOrderCharacterInfo> defaultOrderCharacters = [];
    public AdventureInfo? resource;
    public int shopPoint;
    public long endingCompleteRewardReceivedAt; // 0 while the reward is unclaimed

    public int CurrentAdventureMapId =>
        Manager.Master.AdventureSquare.Get(currentAdventureSquareId != 0
            ? currentAdventureSquareId
            : squares.FirstOrDefault()?.adventureSquareId ?? 0)?.adventureMapId ?? 0;
}
