/*
 * Switches between new arrivals and revivals. Init sets the starting tab and the callback; taps go
 * through ChangeTab, which updates CurrentTab, redraws both buttons and then tells the owner.
 * Starting on Revival keeps the other tab locked until another Init.
 */
namespace Quorvin.Dialog;

/// The two tabs above the chapters with a bonus. Without new ones, only the other tab is available.
public sealed class BonusListTab : Component
{
    [Layout] readonly ToggleButton newArrival = null!, revival = null!;
    [Layout] readonly SceneObject newArrivalDisabled = null!;

    public Action<BonusListTabMode>? OnTabClicked { get; set; }
    public BonusListTabMode CurrentTab { get; private set; }
    public bool NewArrivalEnabled { get; private set; }

    protected override void OnCreated()
    {
        newArrival.Set(_ => ChangeTab(BonusListTabMode.NewArrival));
        revival.Set(_ => ChangeTab(BonusListTabMode.Revival));
    }

    public void Init(BonusListTabMode initialMode, Action<BonusListTabMode> onTabClicked)
    {
        (CurrentTab, NewArrivalEnabled, OnTabClicked) = (initialMode, initialMode == BonusListTabMode.NewArrival, onTabClicked);
        newArrivalDisabled.Active = !NewArrivalEnabled;
        ShowTabs();
    }

    public void ChangeTab(BonusListTabMode nextMode)
    {
        // Revival can be chosen at any time, NewArrival only if Init started there. Choosing the
        // current tab again doesn't invoke the callback.
        bool changes = nextMode != CurrentTab && (nextMode == BonusListTabMode.Revival || NewArrivalEnabled);
        if (changes) CurrentTab = nextMode;
        ShowTabs(); // the tap has already switched the button
        // Comes last, so that the callback finds CurrentTab and the buttons up to date.
        if (changes) OnTabClicked?.Invoke(CurrentTab);
    }

    void ShowTabs()
    {
        newArrival.SetState(CurrentTab == BonusListTabMode.NewArrival);
        revival.SetState(CurrentTab == BonusListTabMode.Revival);
        if (!NewArrivalEnabled) newArrival.CheckButtonOff.Object.Active = false;
    }
}
