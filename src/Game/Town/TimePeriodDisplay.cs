/*
 * Watches the minutes CharacterAllocator has left and writes them into the text, with 0 while
 * there is no count; the optional button opens a help page.
 */
namespace Quorvin.TownMap;

/// The remaining time until other girls are in town.
public sealed class TimePeriodDisplay : Component
{
    const int TipId = 158;

    [Layout] readonly Text text = null!;
    [Layout] readonly Button? infoButton;

    protected override void OnCreated()
    {
        infoButton?.OnOneClick(() => GuideDialog.Open($"help/{TipId}"));
        Watch(() => CharacterAllocator.MinutesLeft ?? 0, minutes => text.Value = Localize.I.Format("TownOthersComeIn", minutes));
    }
}
