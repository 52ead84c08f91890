namespace Quorvin.Scene.MyPage;

/// The journey's plate at home.
public sealed class AdventureMyPageDisplay : Component, IEndingPlate
{
    [Layout] readonly Text scheduleText = null!;

    /// A journey that goes on is the first thing to come back to.
    public DateTime EndAt => Player.Adventure.Current is { } held ? held.isPlaying ? DateTime.MinValue : held.EndAt : DateTime.MaxValue;

    public void Show()
    {
        var held = Player.Adventure.Current;
        Object.Active = held is { InHolding: true } && Places.FindOpen("adventure") != null;
        if (Object.Active)
            scheduleText.Value = Localize.I.Format(held!.isPlaying ? "OrivelleAdventureMyPageGoesOn" : "OrivelleAdventureMyPageSchedule", held.EndAt);
    }
}
