/*
 * Switches between the two tabs and loads what they need. Opening the closed view clears
 * isInitialized, and Enter may then fetch the reserve first; OnEnter sets the flag, returns to the
 * setting tab and draws. Until then Reload does nothing, so neither tab is drawn too early.
 */
using Quorvin.Scene.OrderFormation.UI.Emblem;
using R3;

namespace Quorvin.Scene.OrderFormation.UI;

/// The school's crests: one tab to place them on the ring, one to receive new ones. Without saving, the previous ring is restored.
public sealed class EmblemDetailView : Component, IOrderFormationView
{
    [Layout] readonly Toggle settingTab = null!, acquisitionTab = null!;
    [Layout] readonly EmblemSettingView settingView = null!;
    [Layout] readonly EmblemAcquisitionView acquisitionView = null!;

    bool isInitialized;

    /// <summary>
    /// The tab that goes off is ignored, so a switch is handled once.
    /// </summary>
    protected override void OnCreated() => Own(settingTab.Changes.Merge(acquisitionTab.Changes).Where(on => on).Subscribe(_ => ChangeView()));

    public void Enter()
    {
        // Entering while the view is open keeps the chosen tab and skips the loading.
        if (!Object.Active) isInitialized = false;
        Get<ViewMovingController>()!.Enter();
        if (isInitialized) return;
        // Girls in the reserve count for new crests, too.
        var warehouses = new WarehousesTask();
        if (warehouses.Available && Manager.Master.Emblem.Any(emblem => !Player.Emblem.HasEmblem(emblem)))
            NetworkManager.I.Connect(new(warehouses) { OnSuccess = OnEnter });
        else OnEnter();
    }

    void OnEnter()
    {
        isInitialized = true;
        acquisitionView.ShowCount();
        settingTab.IsOn = true;
        ChangeView();
    }

    public void Exit()
    {
        // Exit may also reach a closed view; then the draft's ring is left alone.
        if (Object.Active) this.Draft.EmblemOrder.Init();
        Get<ViewMovingController>()!.Exit();
    }

    public void Reload()
    {
        if (!isInitialized) return;
        if (settingTab.IsOn) settingView.Reload();
        else acquisitionView.Reload();
    }

    void ChangeView()
    {
        (settingView.Object.Active, acquisitionView.Object.Active) = (settingTab.IsOn, !settingTab.IsOn);
        Reload();
    }
}
