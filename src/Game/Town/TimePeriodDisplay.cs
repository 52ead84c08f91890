namespace Quorvin.TownMap;

/// How long those who are out in town now stay.
public sealed class TimePeriodDisplay : Component
{
    const int TipId = 158;

    [Layout] readonly Text text = null!;
    [Layout] readonly Button? infoButton;

    protected override void OnCreated()
    {
        infoButton?.OnOneClick(() => GuideDialog.Open($"help/{TipId}"));
        Watch(() => CharacterAllocator.MinutesLeft,
            minutes => text.Value = minutes == null ? Localize.I.Get("TownWaitsForErrand") : Localize.I.Format("TownOthersComeIn", minutes));
    }
}
