namespace Quorvin.Match.AtBatDrama;

using System.Numerics;
using Quorvin.GUI;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Ui;
using Quorvin.Scene.MatchSetting;

/// The cards with orders for the next at-bat. Pressing one gives its order.
public sealed class AtBatDramaFooter : Component
{
    [Layout] readonly TideSwitch tidalButton = null!;
    [Layout] readonly OrderRow row = null!;
    [Layout] readonly OperationCostDisplay operationCostDisplay = null!;

    /// As on the field, the player may replace a tired pitcher even if the cards don't advise it.
    [Layout] readonly Button relieveButton = null!;

    TacticsItem? pointed;
    Tactics? chosen;
    Vector2 rest;
    double openedAt;
    bool isPreviewing, isOver;

    /// Called with the card under the pointer, or null when the pointer leaves it.
    public Action<TacticsItem?>? OnPoint { get; set; }
    public Action<Tactics>? OnUse { get; set; }
    public Action? OnNext { get; set; }

    public bool HasItems => row.Items.Count > 0;

    public SceneObject Items => row.Cards;

    // A press right after the cards appear was meant for the scene before.
    bool IsReady => World.RealTime > openedAt + Speed.StopPressTime;

    protected override void OnCreated()
    {
        row.OnLay = item =>
        {
            item.OnSelect = tactic =>
            {
                if (IsReady) Use(tactic);
            };
            item.Get<Hint>()!.Words = item.Words.Effect;       // a larger hint would hide the score
        };
        relieveButton.OnOneClick(() =>
        {
            if (PitcherWatch.Relief is { } relief) Use(relief);
        });
        Watch(FindPointed, Point);
    }

    protected override void OnEnabled() => Settle();

    // A card that appears under a resting pointer doesn't count as pointed at until the pointer has stayed there.
    void Settle() => (rest, openedAt) = (World.Pointer.Position, World.RealTime);

    public void SelectItem(int place)
    {
        if (row.Items.ElementAtOrDefault(place) is { } item) Use(item.Model);
    }

    void Use(Tactics tactic)
    {
        chosen = tactic;
        row.NoteSeen();
        if (tactic.IsLeftToBench) OnNext?.Invoke();
        else OnUse?.Invoke(tactic);
    }

    static OrderMenu Menu => new(LogicCore.GetValidTactics().Where(tactic => tactic.MasterTactic != null));

    /// Opens the cards. After a while the duel goes on without an order. If it decides the match, it waits for one, unless the
    /// player has already given an order and can't pay for another.
    public void Open()
    {
        var menu = Menu;
        bool hasGiven = Context.LogicCore.CurrentTacticDic.Count > 0;
        bool isAsked = menu.HasChoice || DuelPace.IsFateful && Context.GameData!.OrderTally.SignFor(Context.AtBat) == null;
        Show(AtBatView.IsLesson || !hasGiven && isAsked ? menu : new([]));
        operationCostDisplay.ShowNews();
    }

    public void Refresh() => Show(Menu);

    /// Removes the cards of the last duel before the new ones appear.
    public void Clear()
    {
        row.Clear();
        Object.Active = false;
    }

    /// Leaves only the pressed card, with its chance. Its price is hidden, since it is paid.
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
        relieveButton.Object.Active = HasItems && PitcherWatch.MayRelieve && PitcherWatch.Relief != null && !row.HasReliefCard;
        if (relieveButton.Object.Active) TellRelief(ReliefOutlook.OfBest()?.Gain ?? 0);
        operationCostDisplay.Reload();
        Settle();
    }

    /// Uses the same unit as the cards. A loss isn't shown.
    void TellRelief(int gain) => relieveButton.Object.Find<Text>("label").Value = Localize.I.Get("MatchBenchRelieve") + (gain > 0 ? $" +{gain}%" : "");

    TacticsItem? FindPointed()
    {
        if (isOver) return null;
        var (pointer, focus) = (World.Pointer, World.Focus);
        if (!focus.ByKeyboard && !IsReady && pointer.Position == rest) return null;
        // The tutorial puts copies of the cards in front of the player, with the same names.
        string? name = (focus.ByKeyboard ? focus.Current?.Object : pointer.Over)?.InParents<TacticsItem>()?.Object.Name;
        return row.Items.Find(item => item.Object.Name == name) ?? (pointed.Alive() && IsBetweenCards(pointer.Position) ? pointed : null);
    }

    bool IsBetweenCards(Vector2 place) => row.Cards.Rect.ShareAt(place) is { X: > 0 and < 1, Y: > 0 and < 1 };

    void Point(TacticsItem? item)
    {
        pointed = item;
        operationCostDisplay.ShowDeference(item?.Model);
        // A card that the player can't pay for changes nothing.
        bool changes = item is { Model: { IsLeftToBench: false, EnoughCost: true } };
        if (changes || isPreviewing) OnPoint?.Invoke(changes ? item : null);
        isPreviewing = changes;
    }
}
