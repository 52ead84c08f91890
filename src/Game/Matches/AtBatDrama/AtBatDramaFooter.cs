namespace Quorvin.Match.AtBatDrama;

using Quorvin.GUI;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Ui;
using Quorvin.Match.NeoLogic.LuaData;
using MatchTutorial = Quorvin.Match.Game.Sequence.MatchTutorial;

/// The orders for the at-bat that comes. The first tap explains one, a button gives it.
public sealed class AtBatDramaFooter : Component
{
    [Layout] readonly Button useTacticButton = null!, nextButton = null!;
    [Layout] readonly Text description = null!;
    [Layout] readonly SceneObject descriptionPlate = null!;
    [Layout] readonly ToggleButton tidalButton = null!;
    [Layout] readonly SceneObject originItem = null!, originItemForOrivelleHarmony = null!;
    [Layout] readonly GridViewControllerWithArrow pageViewController = null!;
    [Layout] readonly OperationCostDisplay operationCostDisplay = null!;
    [Layout] readonly TideMeterDisplay tideMeterDisplay = null!;

    OrderMenu menu = null!;
    TacticsItem? selectedTactic;
    string invitation = "";

    /// Of an order, or of none when the choice was taken back.
    public Action<Tactics?>? OnSelect { get; set; }
    public Action<Tactics>? OnUse { get; set; }
    public Action? OnNext { get; set; }

    public Tactics? SelectedTactic => selectedTactic?.Model;
    public PlayerBase? Coming => selectedTactic?.Offer.Coming;
    public bool HasItems => pageViewController.NodesCount > 0;
    public SceneObject Items => pageViewController.Content!.Object;
    public SceneObject UseTacticButton => useTacticButton.Object;

    protected override void OnCreated()
    {
        useTacticButton.OnOneClick(UseTactic);
        nextButton.OnOneClick(() => OnNext?.Invoke());
        tidalButton.Set(on =>
        {
            RideTide(on);
            if (selectedTactic != null) Select(selectedTactic.Offer.IsLeftOut ? null : selectedTactic);
        });
    }

    public void UseTactic()
    {
        if (useTacticButton.Interactable && SelectedTactic is { } tactic) OnUse?.Invoke(tactic);
    }

    public void SelectItem(int place) => pageViewController.GetNode(place)?.Get<TacticsItem>()!.Select();

    /// The guide says what to do, and would hide other words.
    static bool IsGuided => MatchTutorial.IsDramaTiming() && !MatchTutorial.IsLeftToPlayer;

    public void Refresh()
    {
        menu = new(LogicCore.GetValidTactics().Where(tactic => tactic is { IsLeftToBench: false, MasterTactic: not null }));
        CreateItems();
        nextButton.Interactable = menu.Offers.Length == 0 || !IsGuided;     // or a click would be faster than the lesson
        tidalButton.SetState(false);
        tidalButton.Object.Active = !IsGuided && menu.CanRideTide;
        operationCostDisplay.Reload();
        tideMeterDisplay.Reload();
        tideMeterDisplay.ShowDetail();
        Mark(null);
    }

    void CreateItems()
    {
        pageViewController.DeleteAllNode();
        invitation = IsGuided ? "" : Localize.I.Get(menu.Offers.Length == 0 ? "MatchTacticsNone"
            : Array.Exists(menu.Offers, offer => offer.CanBeGiven) ? "TacticNotSelectedInDramaFooter" : "MatchTacticsNoEnergy");
        if (!IsGuided && menu.Advice is not "" and var advice) invitation = advice;
        foreach (var offer in menu.Offers)
        {
            var item = (offer.Order.HasArt ? originItemForOrivelleHarmony : originItem).Copy<TacticsItem>(pageViewController.Object);
            item.Object.Name = $"tactic{offer.Order.MasterTactic!.groupId}";
            item.Set(offer, menu);
            item.OnSelect = _ => Select(item == selectedTactic ? null : item);
            item.Get<Hint>()!.OnTurned = LeaveRoom;
            pageViewController.AddNode(item.Object);
        }
        pageViewController.TurnTo(Math.Max(0, Array.FindIndex(menu.Offers, menu.IsBestNow)));
    }

    // One that has no stronger form can still be read.
    void RideTide(bool on)
    {
        menu.Ride(on);
        foreach (var item in pageViewController.GetAllNodes<TacticsItem>())
        {
            item.Refresh();
            item.Get<Button>()!.Interactable = true;
        }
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
        useTacticButton.OpenUnless(item == null ? "MatchDuelChooseFirst" : IsGuided && item.Model.EnoughCost ? null : item.WhyNot);
        description.Value = item?.Words.ReplaceLineEndings("\u00A0") ?? invitation;
        LeaveRoom(forHint: false);
        operationCostDisplay.ShowDeference(SelectedTactic);
    }

    /// The hint on an order would hide the middle of the line below it.
    void LeaveRoom(bool forHint) => descriptionPlate.Active = !forHint && description.Value != "";
}
