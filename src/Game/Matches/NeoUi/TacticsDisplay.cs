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
    [Layout] readonly SceneObject originItem = null!, originItemForOrivelleHarmony = null!;
    [Layout] readonly SubstitutionList substitutionList = null!;
    [Layout] readonly SceneObject emptyText = null!, legends = null!, legend = null!, legendOfArt = null!;
    [Layout] readonly ToggleButton tidalButton = null!;

    const int Roomy = 5, OneRow = 6;
    const float Narrow = 96; // then six cards fit
    const float TabHeight = 38;

    readonly HashSet<int> reported = [];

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
            var cards = pageViewController.GetAllNodes<TacticsItem>();
            cards.ForEach(card => card.Tidal(on));
            TacticsItem.MarkBest(cards);
        });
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
        var tactics = Offered();
        tidalButton.SetState(false);
        tidalButton.Object.Active = !Sequence.Sequence.IsTutorialPartA && tactics.CanBeTidal();
        int[] targets = [.. tactics.Select(tactic => (int)tactic.TargetIndex).Distinct().Order()];
        isOneRow = targets.Length > 1 && tactics.Count <= OneRow;
        for (int i = 0; i < tabController.TabCount; i++)
        {
            var target = (TacticsTarget)i;
            tabController.SetTabClickAction(i, targets.Contains(i) ? () => CreateItems(target) : null);
        }
        tabController.SetTabActive(isOneRow ? [] : targets);
        legends.Rect.Position = legendsPlace - new Vector2(0, isOneRow ? TabHeight : 0);
        emptyText.Active = targets.Length == 0;
        legend.Active = legendOfArt.Active = false;
        if (targets.Length == 0) pageViewController.DeleteAllNode();
        else Run(Select(targets.MaxBy(target => (target == (int?)wanted, UseOf((TacticsTarget)target, tactics)))));
        if (Sequence.Sequence.IsTutorialPartA && !tactics.Exists(tactic => tactic.EnoughCost)) Run(PlayOn());
    }

    /// What the best order of a tab gains that can be paid, null without one. The whole team comes last.
    static (bool IsForOne, int? Gain) UseOf(TacticsTarget target, List<Tactics> tactics)
    {
        var own = tactics.FindAll(tactic => tactic.TargetIndex == target && tactic.EnoughCost);
        int? gain = own.Count == 0 ? null : OrderOutlook.BestGain(own);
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
        var tactics = OrderOutlook.InPlace(Offered().Where(tactic => isOneRow || tactic.TargetIndex == target)).ToArray();
        emptyText.Active = tactics.Length == 0;
        bool isBenchDue = IsBenchDue(tactics);
        foreach (var tactic in tactics)
        {
            var item = (tactic.HasArt ? originItemForOrivelleHarmony : originItem).Copy<TacticsItem>(pageViewController.Object);
            item.Object.Name = $"tactic{tactic.MasterTactic!.groupId}";
            if (tactics.Length > Roomy) item.Rect.Size = item.Rect.Size with { X = Narrow };
            item.Set(tactic);
            if (tidalButton.CheckState()) item.Tidal(true);
            (item.OnSelect, item.OnLongPress) = (order => Choose(order, item.Doubt), order => Ask(order, item.WhyNot));
            pageViewController.AddNode(item.Object);
        }
        var cards = pageViewController.GetAllNodes<TacticsItem>();
        legend.Active = !Sequence.Sequence.IsTutorialPartA && cards.Exists(card => card.IsGain);      // there the hand would lie over it
        legendOfArt.Active = tactics.Any(tactic => tactic.HasArt);
        Context.GameData!.PromisingOrders.UnionWith(cards.Where(card => card.IsGain).Select(card => card.Model!.Id));
        foreach (var card in cards) card.IsDue = isBenchDue && card is { Model.Substitution: true, IsGain: true } && card.Chance == cards.Max(other => other.Chance);
        int best = TacticsItem.MarkBest(cards);
        pageViewController.TurnTo(isBenchDue ? cards.Count - 1 : best);
    }

    /// The card for it keeps its place at the end, where nobody presses it for another.
    static bool IsBenchDue(IEnumerable<Tactics> tactics) => Context.AtBat.IsPlayerTurn
        ? StopPace.SuitsPinchHitter(Context.Sequence!.InningIndex + 1, Context.LogicCore.CurrentInning().atBatInfo.hitter.battingOrder)
            && tactics.FirstOrDefault(tactic => tactic.Substitution && tactic.ToHitter()) is { } change && SubstitutionCandidates.IsBetterBatter(change)
        : MatchStopSetting.IsAboutRelief && LuaHelper.IsRelieverBetter(Context.LogicCore.Simulator!);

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
