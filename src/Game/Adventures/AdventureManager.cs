using Quorvin.Model.Master;

namespace Quorvin.Adventure;

/// The current journey, as the server last reported it.
public sealed class AdventureManager : PersistentSingleton<AdventureManager>
{
    public readonly record struct EndingInfo(int endingId, AdventureEndingResultInfo? endingResultInfo);

    PlayerAdventureMap? map;

    /// The endings that the player has discovered.
    public Scene.OrivelleAdventure.Data.AlbumContext Album { get; } = new();

    public AdventureDetail AdventureDetail { get; private set; } = new();

    /// The result of the last match. The square on which it was played uses it up.
    public AdventureMatchResultInfo? MatchResultInfo { get; set; }

    /// The end of the map has been reached.
    public bool IsMapClear { get; private set; }

    /// The ending that the company has reached; null when the journey continues.
    public EndingInfo? Ending { get; private set; }

    public MapGameCycle GameCycle => field ??= new();

    public AdventureState CurrentState => AdventureStateConverter.Convert(AdventureDetail.state);

    public PlayerAdventureMap CurrentAdventureMap => map ??= new(AdventureDetail.CurrentAdventureMapId, AdventureDetail.squares);

    /// Null at the start of a map.
    public PlayerAdventureSquare? CurrentAdventureSquare =>
        AdventureDetail.currentAdventureSquareId is not 0 and var id ? CurrentAdventureMap.PlayerAdventureSquareList.Find(square => square.Id == id) : null;

    /// The remaining distance to the end of the map, as text.
    public string Whereabouts => Localize.I.Format("OrivelleAdventureStatusStageFormat", CurrentAdventureMap.OrderNumber,
        CurrentAdventureMap.MasterAdventureSquares.Max(square => square.turn) - (CurrentAdventureSquare?.MasterSquare?.turn ?? 0));

    public IEnumerable<AdventureSquare> PlayedSquares =>
        AdventureDetail.playedAdventureSquareIds.Select(Manager.Master.AdventureSquare.Get).OfType<AdventureSquare>();

    public int Point => AdventureDetail.resource?.point ?? 0;
    public int TrustPoint => AdventureDetail.resource?.trustPoint ?? 0;
    public List<AdventureItemInfo> Items => AdventureDetail.resource?.items.FindAll(item => item.amount > 0) ?? [];
    public int ShopPoint => AdventureDetail.shopPoint;
    public bool IsGameOver => TrustPoint < 1;
    public int EndingAchievementRate => AdventureDetail.endingAchievementRate;
    public FirstScoutInfo[] FirstScouts => AdventureDetail.firstScouts;

    /// The companions chosen so far. They are sent to the server together, before the departure.
    public List<AdventureScoutInfo> FirstCompanions { get; } = [];
    public List<AdventureDefaultOrderCharacterInfo> DefaultOrder => AdventureDetail.defaultOrderCharacters;

    public long EndingCompleteRewardReceivedAt
    {
        get => AdventureDetail.endingCompleteRewardReceivedAt;
        set => AdventureDetail.endingCompleteRewardReceivedAt = value;
    }

    public AdventureOrder AdventureOrder => new(AdventureDetail.orderCharacters);

    /// The profile ids of the companions.
    public List<int> Companions => [.. AdventureOrder.OrderCharacters.Select(cell => cell.Character?.CharacterProfileId).OfType<int>()];

    public void SetAdventureDetail(AdventureDetail detail) => (AdventureDetail, map) = (detail, null);
    public void SetFirstScouts(FirstScoutInfo[] firstScouts)
    {
        AdventureDetail.firstScouts = firstScouts;
        FirstCompanions.Clear();
    }
    public void SetAdventureState(string state) => AdventureDetail.state = state;
    public void SetResource(AdventureInfo? resource) => AdventureDetail.resource = resource ?? AdventureDetail.resource;
    public void SetShopPoint(int shopPoint) => AdventureDetail.shopPoint = shopPoint;
    public void SetOrder(List<AdventureCharacterInfo> orderCharacters) => AdventureDetail.orderCharacters = orderCharacters;
    public void SetCurrentSquareId(int id) => AdventureDetail.currentAdventureSquareId = id;

    public void SetSquares(List<AdventureSquaresInfo> squares) =>
        (AdventureDetail.squares, AdventureDetail.currentAdventureSquareId, map) = (squares, 0, null);

    /// Replaces the contents of the current square. Code that holds the square sees the change.
    public void SetCurrentSquareInfo(AdventureSquaresInfo? info)
    {
        int index = AdventureDetail.squares.FindIndex(square => square.adventureSquareId == AdventureDetail.currentAdventureSquareId);
        if (index < 0 || info == null) return;
        AdventureDetail.squares[index] = info;
        CurrentAdventureMap.Update([info]);
    }

    public void InitMap() => IsMapClear = false;

    public void ClearMap(EndingInfo? ending) => (IsMapClear, Ending) = (true, ending);

    /// The company as a match team, including helpers who fill the empty places.
    public Model.Team MakeTeam()
    {
        var order = AdventureOrder;
        return new() { CaptainId = order.CaptainId, Characters = order.WithOpenPlaces().ConvertAll(cell => cell.id != 0 ? cell : Helper(order, cell)) };
    }

    TeamCharacter Helper(AdventureOrder order, TeamCharacter cell)
    {
        var townsperson = DefaultOrder.Find(person => person.position == cell.position);
        return new()
        {
            id = townsperson == null ? 0 : order.IdOf(townsperson),
            battingOrder = cell.battingOrder,
            position = cell.position,
            pitcherTurn = cell.pitcherTurn,
            Guest = townsperson?.CreatDummy(),
        };
    }

    public List<MatchConfirmationUser.MatchTeamCharacter> MakeMatchConfirmationOrder() =>
        MakeTeam().Characters.ConvertAll(MatchConfirmationUser.MatchTeamCharacter.Of);
}
