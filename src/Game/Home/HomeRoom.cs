using Quorvin.Card;
using Quorvin.TownMap;
using Quorvin.WanderingSpace;

namespace Quorvin.Scene.MyPage;

/// Where the club is at this time of the day. Nobody has an errand here.
public sealed class HomeRoom : Component
{
    [Layout] readonly EventPlates events = null!;
    [Layout] readonly float endOfWordsBesideEvents;

    CharacterWanderingSpace? room;
    TimePeriod time;

    protected override void OnFrame()
    {
        if (room != null && time != CharacterAllocator.TimeAtHome) Show();
        room?.EndOfWords = events.HangLow ? endOfWordsBesideEvents : float.PositiveInfinity;
    }

    /// False when there is no room to show.
    public bool Show()
    {
        Object.DestroyChildren();
        Object.Active = true;       // nobody who sleeps begins to talk or walk
        Object.Active = TownMapSpotLibrary.GetById(SpotEachTimePeriodLibrary.GetCurrentSpotId()) is { transferSpot: SpotTransferType.WanderingSpace } spot
            && Show(spot);
        return Object.Active;
    }

    bool Show(TownMapSpotData spot)
    {
        room = Layouts.Find(spot.transferSpotPath)?.Copy<CharacterWanderingSpace>(Object);
        if (room == null) return false;
        room.InSight = (108, 828);
        time = CharacterAllocator.TimeAtHome;
        room.SetTimeSlot(CardPlace.Now);
        room.Deploy(TownManager.GetMobSerifs(spot.id, time).Select(girl => Triumph.Current is { } triumph ? Cheering.Of(girl, triumph) : girl));
        return true;
    }

    public void Hide()
    {
        room = null;
        Object.DestroyChildren();
        Object.Active = false;
    }
}
