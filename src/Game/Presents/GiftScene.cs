/*
 * Runs the present box by switching between the waiting and the received list, one active at a
 * time. SceneStart opens the waiting list, the history button opens the other, and the back key
 * returns from it. Title, sort button and sort order follow currentComponent.
 */
namespace Quorvin.Scene;

/// The present box: waiting presents, and those already received.
[TipsTag("common")]
[SceneManifest("Gift", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class GiftScene : SceneBase<GiftScene>
{
    public enum ViewMode { UnReceived, History }

    GiftView? currentComponent;

    [Layout] readonly GiftViewUnreceived unreceivedView = null!;
    [Layout] readonly GiftViewHistory historyView = null!;
    [Layout] readonly Button historyButton = null!, sortButton = null!;
    [Layout] readonly CommonHeader commonHeader = null!;

    protected override void OnCreated()
    {
        unreceivedView.Object.Active = historyView.Object.Active = false;
        historyButton.OnOneClick(() => SetViewMode(ViewMode.History));
        sortButton.OnOneClick(SwitchSortOrder);
        unreceivedView.Counters = commonHeader.StarCoinWithCharacterCapacity;
        // The sort button is closed while the list is empty, and before a view is chosen.
        Watch(() => currentComponent is { IsEmpty: false }, sortable => sortButton.OpenUnless(sortable ? null : "EmptyText"));
    }

    protected override void SceneStart() => SetViewMode(ViewMode.UnReceived);

    public void SetViewMode(ViewMode mode)
    {
        bool history = mode == ViewMode.History;
        // Set first, because ShowOrder reads the sort order from it. The view is also activated
        // before Enter, so the history is back at its first page before its request goes out.
        currentComponent = history ? historyView : unreceivedView;
        (unreceivedView.Object.Active, historyView.Object.Active, historyButton.Object.Active) = (!history, history, !history);
        commonHeader.SetTitle(history ? "GiftHistory" : "GiftHeaderTitle");
        ShowOrder();
        currentComponent.Enter();
    }

    void SwitchSortOrder()
    {
        // The setter rebuilds the list. Each view keeps its own order.
        currentComponent!.IsSortByDesc ^= true;
        ShowOrder();
    }

    void ShowOrder() => sortButton.Get<ToggleActiveObjects>()!.SetActiveState(currentComponent!.IsSortByDesc);

    public override void SceneBackKeyDelegate()
    {
        if (currentComponent == historyView) SetViewMode(ViewMode.UnReceived);
        else base.SceneBackKeyDelegate();
    }
}
