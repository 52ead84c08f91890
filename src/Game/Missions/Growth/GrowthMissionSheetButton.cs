/*
 * Reports a press on a sheet's tab with the id last passed to Set.
 */
namespace Quorvin.GUI.GrowthMission;

/// The tab of a sheet.
public sealed class GrowthMissionSheetButton : Component
{
    int sheet;

    [Layout] readonly SceneObject onTab = null!, offTab = null!, lockedObject = null!;
    [Layout] readonly Text label = null!;

    public event Action<int>? OnChosen;

    protected override void OnCreated() => Get<Button>().OnOneClick(() =>
    {
        // The open tab ignores presses; a locked one does not, as the lock only changes the look.
        if (!onTab.Active) OnChosen?.Invoke(sheet);
    });

    public void Set(int sheet, string text, bool isPushed, bool isLocked)
    {
        this.sheet = sheet;
        label.Value = text;
        (onTab.Active, offTab.Active, lockedObject.Active) = (isPushed, !isPushed, isLocked);
    }
}
