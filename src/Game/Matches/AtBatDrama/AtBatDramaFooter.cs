namespace Quorvin.Match.AtBatDrama;

using Quorvin.GUI;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Ui;
using MatchTutorial = Quorvin.Match.Game.Sequence.MatchTutorial;

/// The orders for the at-bat that comes. The first tap chooses one, a button gives it.
public sealed class AtBatDramaFooter : Component
{
    [Layout] readonly Button useTacticButton = null!, nextButton = null!;
    [Layout] readonly Text chosen = null!;
    [Layout] readonly SceneObject emptyText = null!;
    [Layout] readonly TideSwitch tidalButton = null!;
    [Layout] readonly OrderRow row = null!;
    [Layout] readonly OperationCostDisplay operationCostDisplay = null!;
    [Layout] readonly TideMeterDisplay tideMeterDisplay = null!;

    TacticsItem? selectedTactic;

    /// Of an order, or of none when the choice was taken back.
    public Action<Tactics?>? OnSelect { get; set; }
    public Action<Tactics>? OnUse { get; set; }
    public Action? OnNext { get; set; }

    public Tactics? SelectedTactic => selectedTactic?.Model;
    public PlayerBase? Coming => selectedTactic?.Offer.Coming;
    public bool HasItems => row.Items.Count > 0;

    public SceneObject Items => row.Cards;
    public SceneObject UseTacticButton => useTacticButton.Object;

    protected override void OnCreated()
    {
        useTacticButton.OnOneClick(UseTactic);
        nextButton.OnOneClick(() => OnNext?.Invoke());
        tidalButton.Set(on =>
        {
            row.RideTide(on);
            if (selectedTactic != null) Select(selectedTactic);
        });
    }

    public void UseTactic()
    {
        if (useTacticButton.Interactable && SelectedTactic is { } tactic) OnUse?.Invoke(tactic);
    }

    public void SelectItem(int place)
    {
        if (row.Items.ElementAtOrDefault(place) is { } item && item != selectedTactic) item.Select();
    }

    static bool IsGuided => MatchTutorial.IsDramaTiming() && !MatchTutorial.IsLeftToPlayer;

    public void Refresh()
    {
        var menu = new OrderMenu(LogicCore.GetValidTactics().Where(tactic => tactic is { IsLeftToBench: false, MasterTactic: not null }));
        nextButton.Object.Active = menu.Offers.Length == 0 || !IsGuided;     // or a click would be faster than the lesson
        row.Show(menu);
        foreach (var item in row.Items) item.OnSelect = _ => Select(item == selectedTactic ? null : item);
        emptyText.Active = menu.Offers.Length == 0;
        tidalButton.Offer(MatchTutorial.KnowsMomentum ? menu : null);
        operationCostDisplay.Reload();
        tideMeterDisplay.Reload();
        tideMeterDisplay.ShowDetail();
        Mark(null);
    }

    void Select(TacticsItem? item)
    {
        Mark(item);
        OnSelect?.Invoke(SelectedTactic);
    }

    void Mark(TacticsItem? item)
    {
        if (selectedTactic.Alive()) selectedTactic.SetSelected(false);
        selectedTactic = item;
        item?.SetSelected(true);
        chosen.Value = item?.Model.MasterTactic?.title ?? Localize.I.Get("MatchDuelChooseFirst");
        useTacticButton.OpenUnless(item == null ? "MatchDuelChooseFirst" : null);
        operationCostDisplay.ShowDeference(SelectedTactic);
    }
}
