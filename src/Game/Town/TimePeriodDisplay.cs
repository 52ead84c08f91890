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
        Watch(() => CharacterAllocator.CurrentTimePeriod, time => (icon.Picture, text.Value) = (time.Icon, Localize.I.Format("TownTime", time.Title)));
    }
}
