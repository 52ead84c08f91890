using Quorvin.Card;
using Quorvin.TownMap;
using Quorvin.WanderingSpace;

namespace Quorvin.Scene.MyPage;

/// The club at home, at a place that suits the time of day. No errands start here.
public sealed class HomeRoom : Component
{
    /// For this long, a girl who has just come in ignores taps, which may be meant for the previous one.
    const float Arrival = 0.8f;

    [Layout] readonly EventPlates events = null!;
    [Layout] readonly float endOfWords, endOfWordsBesideEvents;

    CharacterWanderingSpace? room;
    TimePeriod time;

    static TownMapSpotData? Spot => TownMapSpotLibrary.GetById(SpotEachTimePeriodLibrary.GetCurrentSpotId())
        is { transferSpot: SpotTransferType.WanderingSpace } spot ? spot : null;

    /// Lets a worker thread load and draw the next room.
    public static void ReadAhead()
    {
        if (Spot is { } spot) HeadStart.Read(spot.transferSpotPath);
    }

    protected override void OnCreated() =>
        WatchNowAndThen(() => Running && room != null && time != CharacterAllocator.TimeAtHome && !World.Pointer.Down, isOver =>
        {
            if (isOver) Change();
        });

    protected override void OnFrame()
    {
        room?.EndOfWords = events.HangLow ? endOfWordsBesideEvents : endOfWords;
        if (room?.Talker()?.Words is { Length: > 0 } words) HomeCompany.Hear(words);
    }

    void Change()
    {
        if (!Show()) return;
        var people = room!.Object.GetOrAdd<Group>();
        people.TakesInput = false;
        After(Arrival, () => people.TakesInput = true);
    }

    /// False when there is no room to show.
    public bool Show()
    {
        Object.DestroyChildren();
        Object.Active = true;       // girls can't talk or walk while inactive
        Object.Active = Spot is { } spot && Show(spot);
        return Object.Active;
    }

    bool Show(TownMapSpotData spot)
    {
        room = Layouts.Find(spot.transferSpotPath)?.Copy<CharacterWanderingSpace>(Object);
        if (room == null) return false;
        room.InSight = (108, 828);
        time = CharacterAllocator.TimeAtHome;
        room.SetTimeSlot(CardPlace.Now);
        room.Deploy(HomeCompany.Gather(spot.id, time));
        return true;
    }

    public void Hide()
    {
        room = null;
        Object.DestroyChildren();
        Object.Active = false;
    }
}
