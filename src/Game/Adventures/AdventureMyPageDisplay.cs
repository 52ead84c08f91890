namespace Quorvin.Scene.MyPage;

/// The journey's plate at home.
public sealed class AdventureMyPageDisplay : Component
{
    [Layout] readonly Text scheduleText = null!;

    public void Show()
    {
        Object.Active = Player.Adventure.Current is { InHolding: true } && Places.FindOpen("adventure") != null;
        if (Object.Active)
            scheduleText.Value = Localize.I.Format(Player.Adventure.Current!.isPlaying ? "OrivelleAdventureMyPageGoesOn" : "OrivelleAdventureMyPageSchedule", Player.Adventure.Current.EndAt);
    }
}
