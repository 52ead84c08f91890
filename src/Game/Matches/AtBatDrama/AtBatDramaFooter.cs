namespace Quorvin.Match.AtBatDrama;

using System.Numerics;
using Quorvin.GUI;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Ui;
using Quorvin.Scene.MatchSetting;

/// The orders for the at-bat that comes. A press on a card gives its order.
public sealed class AtBatDramaFooter : Component
{
    [Layout] readonly TideSwitch tidalButton = null!;
    [Layout] readonly OrderRow row = null!;
    [Layout] readonly OperationCostDisplay operationCostDisplay = null!;

    /// As on the field: a tired pitcher may leave, also where the cards don't advise it.
    [Layout] readonly Button relieveButton = null!;

    TacticsItem? pointed;
    Tactics? chosen;
    Vector2 rest;
    double openedAt;
    bool isPreviewing, isOver;

    /// Of a card, or of none when the pointer has left it.
    public Action<TacticsItem?>? OnPoint { get; set; }
    public Action<Tactics>? OnUse { get; set; }
    public Action? OnNext { get; set; }

    public bool HasItems => row.Items.Count > 0;

    public SceneObject Items => row.Cards;

    // A press that comes with the cards was meant for the scene before them.
    bool IsReady => World.RealTime > openedAt + Speed.StopPressTime;

    protected override void OnCreated()
    {
        tidalButton.Set(row.RideTide);
        row.OnLay = item =>
        {
            item.OnSelect = tactic =>
            {
                if (IsReady) Use(tactic);
            };
            item.Get<Hint>()!.Words = item.Words;       // a larger balloon would hide what is at stake
        };
        row.OnUnfold = tidalButton.Offer;
        relieveButton.OnOneClick(() =>
        {
            if (PitcherWatch.Relief is { } relief) Use(relief);
        });
        Watch(FindPointed, Point);
    }

    protected override void OnEnabled() => Settle();

    // Nobody has pointed at what comes up below a resting pointer, until she leaves it there.
    void Settle() => (rest, openedAt) = (World.Pointer.Position, World.RealTime);

    public void SelectItem(int place)
    {
        if (row.Items.ElementAtOrDefault(place) is { } item) Use(item.Model);
    }

    void Use(Tactics tactic)
    {
        chosen = tactic;
        if (tactic.IsLeftToBench) OnNext?.Invoke();
        else OnUse?.Invoke(tactic);
    }

    static OrderMenu Menu => new(LogicCore.GetValidTactics().Where(tactic => tactic.MasterTactic != null));

    /// Once she has made her choice, the duel goes on by itself, and so it does without one. Where it decides the match it waits for her all the
    /// same, unless she has given an order for this batter already and can pay no other.
    public void Open()
    {
        var menu = Menu;
        bool hasGiven = Context.LogicCore.CurrentTacticDic.Count > 0;
        bool isAsked = menu.HasChoice || DuelPace.IsFateful && Context.GameData!.OrderTally.SignFor(Context.AtBat) == null;
        Show(AtBatView.IsLesson || !hasGiven && isAsked ? menu : new([]));
        operationCostDisplay.ShowNews();
    }

    public void Refresh() => Show(Menu);

    /// Those of the last duel don't come in with this one.
    public void Clear()
    {
        row.Clear();
        Object.Active = false;
    }

    /// The card that she has pressed, with its chance. No price is shown on it any more: it is paid.
    public void KeepChosen()
    {
        isOver = true;
        row.Keep(chosen);
        relieveButton.Object.Active = tidalButton.Object.Active = false;
        Object.Active = HasItems;
    }

    void Show(OrderMenu menu)
    {
        (isOver, chosen, Object.Active) = (false, null, true);
        row.Show(menu);
        tidalButton.Offer(AtBatView.IsLesson ? null : menu);
        relieveButton.Object.Active = HasItems && TiredPitcherButton.HasCause && PitcherWatch.Relief != null && !row.HasReliefCard;
        if (relieveButton.Object.Active) TellRelief(new OrderOffer(PitcherWatch.Relief!, new()).Brings?.Main.Gain ?? 0);
        operationCostDisplay.Reload();
        Settle();
    }

    /// In the figures of the cards. Nobody advertises a loss.
    void TellRelief(int gain) => relieveButton.Object.Find<Text>("label").Value = Localize.I.Get("MatchBenchRelieve") + (gain > 0 ? $" +{gain}%" : "");

    TacticsItem? FindPointed()
    {
        if (isOver) return null;
        var (pointer, focus) = (World.Pointer, World.Focus);
        if (!focus.ByKeyboard && !IsReady && pointer.Position == rest) return null;
        // The guide of the first evening holds copies of the cards before the player, which have their names.
        string? name = (focus.ByKeyboard ? focus.Current?.Object : pointer.Over)?.InParents<TacticsItem>()?.Object.Name;
        return row.Items.Find(item => item.Object.Name == name) ?? (pointed.Alive() && IsBetweenCards(pointer.Position) ? pointed : null);
    }

    bool IsBetweenCards(Vector2 place) => row.Cards.Rect.ShareAt(place) is { X: > 0 and < 1, Y: > 0 and < 1 };

    void Point(TacticsItem? item)
    {
        pointed = item;
        operationCostDisplay.ShowDeference(item?.Model);
        // What she can't pay would change nothing.
        bool changes = item is { Model: { IsLeftToBench: false, EnoughCost: true } };
        if (changes || isPreviewing) OnPoint?.Invoke(changes ? item : null);
        isPreviewing = changes;
    }
}
