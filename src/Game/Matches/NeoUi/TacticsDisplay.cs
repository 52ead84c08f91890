namespace Quorvin.Match.Game.NeoUi;

using System.Collections;
using System.Numerics;
using Quorvin.GUI;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Ui;
using Quorvin.Match.NeoLogic;
using Quorvin.Match.NeoLogic.LuaData;
using Quorvin.Scene.MatchSetting;
using R3;

/// The orders that can be given while the match stands still, with a tab for each whom they concern.
public sealed class TacticsDisplay : Component, ITutorialTactics
{
    [Layout] readonly GridViewControllerWithArrow pageViewController = null!;
    [Layout] readonly TabController tabController = null!; // one for each target, in its order
    [Layout] readonly SceneObject[] tabMarks = null!;
    [Layout] readonly SceneObject originItem = null!, originItemForOrivelleHarmony = null!;
    [Layout] readonly SubstitutionList substitutionList = null!;
    [Layout] readonly SceneObject emptyText = null!, legends = null!, legend = null!, legendOfArt = null!, advice = null!;
    [Layout] readonly Text adviceText = null!;
    [Layout] readonly ToggleButton tidalButton = null!;
    [Layout] readonly Button playOnButton = null!;

    const float TabHeight = 38;

    readonly HashSet<int> reported = [];
    OrderMenu menu = null!;

    /// All orders lie side by side, whomever they are for.
    bool isOneRow;

    Vector2 legendsPlace;

    public SceneObject? TutorialItems => pageViewController.NodesCount > 0 ? pageViewController.Content?.Object : null;

    public void SelectTutorialItem(int place) => pageViewController.GetNode(place)?.Get<TacticsItem>()!.Select();

    protected override void OnCreated()
    {
        legendsPlace = legends.Rect.Position;
        tidalButton.Set(on =>
        {
            menu.Ride(on);
            pageViewController.GetAllNodes<TacticsItem>().ForEach(card => card.Refresh());
            MarkTabs();
        });
        playOnButton.OnOneClick(() => Speed.Play());
    }

    public void Reload()
    {
        if (Object.ActiveInTree) RefreshTabs();
    }

    public void OnStop()
    {
        Object.Active = true;
        RefreshTabs(MatchStopSetting.IsAboutRelief ? TacticsTarget.Pitcher : null);
        if (MatchStopSetting.IsAboutRelief && Offered().Find(tactic => tactic.Substitution && tactic.ToPitcher()) is { } relief) AskAboutRelief(relief);
    }

    public void OnPlay()
    {
        if (!Object.Active) return;
        emptyText.Active = false;
        pageViewController.DeleteAllNode();
        Object.Active = false;
    }

    public void OnWildView(bool on) => Object.Active = !on;
    public void OnDramaMode(bool on) => Object.Active = !on;

    void RefreshTabs(TacticsTarget? wanted = null)
    {
        menu = new(Offered());
        tidalButton.SetState(false);
        tidalButton.Object.Active = !Sequence.Sequence.IsTutorialPartA && menu.CanRideTide;
        playOnButton.Object.Active = !Sequence.Sequence.IsTutorialPartA;
        int[] targets = [.. menu.Offers.Select(offer => (int)offer.Order.TargetIndex).Distinct().Order()];
        isOneRow = targets.Length > 1 && menu.Offers.Length <= OrderMenu.Row;
        for (int i = 0; i < tabController.TabCount; i++)
        {
            var target = (TacticsTarget)i;
            tabController.SetTabClickAction(i, targets.Contains(i) ? () => CreateItems(target) : null);
        }
        tabController.SetTabActive(isOneRow ? [] : targets);
        MarkTabs();
        legends.Rect.Position = legendsPlace - new Vector2(0, isOneRow ? TabHeight : 0);
        emptyText.Active = targets.Length == 0;
        legend.Active = legendOfArt.Active = false;
        adviceText.Value = Sequence.Sequence.IsTutorialPartA ? "" : menu.Advice;
        advice.Active = adviceText.Value != "";
        if (targets.Length == 0) pageViewController.DeleteAllNode();
        else Run(Select(targets.MaxBy(target => (target == (int?)wanted, UseOf((TacticsTarget)target)))));
        if (Sequence.Sequence.IsTutorialPartA && !Array.Exists(menu.Offers, offer => offer.Order.EnoughCost)) Run(PlayOn());
    }

    /// Not all cards are seen at once.
    void MarkTabs()
    {
        for (int i = 0; i < tabMarks.Length; i++) tabMarks[i].Active = Array.Exists(menu.Offers, offer => offer.Order.TargetIndex == (TacticsTarget)i && menu.IsBest(offer));
    }

    /// What the best order of a tab gains that can be paid, null without one. The whole team comes last.
    (bool IsForOne, int? Gain) UseOf(TacticsTarget target)
    {
        int? gain = menu.Offers.Where(offer => offer is { CanBeGiven: true, Order.Substitution: false } && offer.Order.TargetIndex == target).Max(offer => offer.Brings?.Gain);
        return (gain > 0 && target != TacticsTarget.All, gain);
    }

    // A newcomer has no other button yet.
    static IEnumerator PlayOn()
    {
        yield return null;
        Speed.Play();
    }

    // The tabs choose one of their own accord when they first appear.
    IEnumerator Select(int target)
    {
        yield return null;
        tabController.SetTab(target);
    }

    void CreateItems(TacticsTarget target)
    {
        pageViewController.DeleteAllNode();
        var offers = Array.FindAll(menu.Offers, offer => isOneRow || offer.Order.TargetIndex == target);
        emptyText.Active = offers.Length == 0;
        foreach (var offer in offers)
        {
            var item = (offer.Order.HasArt ? originItemForOrivelleHarmony : originItem).Copy<TacticsItem>(pageViewController.Object);
            item.Object.Name = $"tactic{offer.Order.MasterTactic!.groupId}";
            item.Set(offer, menu);
            (item.OnSelect, item.OnLongPress) = (order => Choose(order, item.Doubt), order => Ask(order, item.WhyNot));
            pageViewController.AddNode(item.Object);
        }
        legend.Active = !Sequence.Sequence.IsTutorialPartA && Array.Exists(offers, offer => offer.IsGain);      // there the hand would lie over it
        legendOfArt.Active = Array.Exists(offers, offer => offer.Order.HasArt);
        Context.GameData!.PromisingOrders.UnionWith(offers.Where(offer => offer.IsGain).Select(offer => offer.Order.Id));
    }

    List<Tactics> Offered() => LogicCore.GetValidTactics().FindAll(tactic => !tactic.IsLeftToBench && IsKnown(tactic));

    bool IsKnown(Tactics tactic)
    {
        if (tactic is { MasterTactic: not null, TargetIndex: not TacticsTarget.None }) return true;
        if (reported.Add(tactic.Id)) Log.Error($"Order {tactic.Id} is left out: it has no row, or is for nobody");
        return false;
    }

    // One press gives an order, unless it would be wasted.
    void Choose(Tactics tactic, string? whyNot)
    {
        if (whyNot == null) Submit(tactic);
        else Ask(tactic, whyNot);
    }

    void Ask(Tactics tactic, string? whyNot)
    {
        if (Context.Displays.OrderDialog is not { } dialog)
        {
            Submit(tactic);
            return;
        }
        dialog.Set(tactic, () => Submit(tactic), whyNot);
        dialog.Object.Active = true;
    }

    void Submit(Tactics tactic)
    {
        if (tactic.Substitution) SubmitSubstitution(tactic);
        else Context.Sequence!.Dugout.Give(tactic);
    }

    public void SubmitSubstitution(Tactics tactic)
    {
        substitutionList.Show(tactic, SubstitutionCandidates.ComingIn(tactic), SubstitutionCandidates.Leaving(tactic, Context.LogicCore.CurrentInning()),
            (target, former) =>
            {
                Substitute(tactic, target, former);
                if (HasMoreToSay) Context.Displays.SpeedHints?.ShowWaysOn();
                else Speed.Play();
            });
    }

    /// Whoever has just come in may still get an order, unless the match only stood still for her.
    public static bool HasMoreToSay => LogicCore.CanOrder && (!MatchStopSetting.IsAboutRelief || Context.AtBat.AfterGameSituation.NumOfBaseRunner > 0);

    /// Both pitchers side by side, and what speaks for whom.
    void AskAboutRelief(Tactics relief)
    {
        var core = Context.LogicCore;
        if (LuaHelper.GetRelief(core.Simulator!) is not { } candidate) return;
        SubmitSubstitution(relief);
        substitutionList.Advise(candidate);
    }

    public static void Substitute(Tactics tactic, PlayerBase target, PlayerBase former)
    {
        var game = Context.GameData!;
        bool isForOne = tactic.ToPitcher() || tactic.ToHitter();
        try { game.LogicCore.OperateTactics(tactic.Id, isForOne ? [target.memberId] : [former.memberId, target.memberId]); }
        catch (Exception e)
        {
            MatchGuard.Fail(e);
            return;
        }
        if (tactic.ToAllRunner())
        {
            game.Record.RefreshRunnerCache(former.memberId, target.memberId);
            game.EnemyCalculator.RefreshRunnerCache(former.memberId, target.memberId);
        }
        NeoMatchGadgetController.Reload(ReloadType.All);
        Context.Sequence!.Figures.Reload();
        Context.Sequence.Dugout.Welcome(tactic, target);
    }
}
