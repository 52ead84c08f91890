namespace Quorvin.TownMap;

/// What time it is in town.
public sealed class TimePeriodDisplay : Component
{
    const int TipId = 158;

    [Layout] readonly Image icon = null!;
    [Layout] readonly Text text = null!;
    [Layout] readonly Button? infoButton;

    protected override void OnCreated()
    {
        infoButton?.OnOneClick(() => GuideDialog.Open($"help/{TipId}"));
        Watch(() => (Time: CharacterAllocator.CurrentTimePeriod, CharacterAllocator.MinutesLeft), now =>
        {
            icon.Picture = now.Time.Icon;
            text.Value = now.MinutesLeft is { } minutes ? Localize.I.Format("TownTimeLeft", now.Time.Title, minutes) : Localize.I.Format("TownTime", now.Time.Title);
        });
    }
}
