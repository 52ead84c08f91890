namespace Quorvin.Scene.MyPage;

/// The plate on the home screen that leads to the journey.
public sealed class AdventureMyPageDisplay : Component, IEndingPlate
{
    [Layout] readonly Text scheduleText = null!;

    /// A journey in progress is sorted before all other plates.
    public DateTime EndAt => Player.Adventure.Current is { } held ? held.isPlaying ? DateTime.MinValue : held.EndAt : DateTime.MaxValue;

    public void Show()
    {
        var held = Player.Adventure.Current;
        Object.Active = held is { InHolding: true } && Places.FindOpen("adventure") != null;
        if (Object.Active)
            scheduleText.Value = Localize.I.Format(held!.isPlaying ? "OrivelleAdventureMyPageGoesOn" : "OrivelleAdventureMyPageSchedule", held.EndAt);
    }
}
