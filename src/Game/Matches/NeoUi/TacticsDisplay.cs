namespace Quorvin.Match.Game.NeoUi;

using System.Collections;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Ui;
using Quorvin.Match.NeoLogic;
using Quorvin.Scene.MatchSetting;

/// The orders that can be given while the match stands still.
public sealed class TacticsDisplay : Component, ITutorialTactics
{
    [Layout] readonly OrderRow row = null!;
    [Layout] readonly SubstitutionList substitutionList = null!;
    [Layout] readonly TideSwitch tidalButton = null!;

    readonly HashSet<int> reported = [];

    OrderOffer[] helpful = [];

    public SceneObject? TutorialItems => row.Items.Count > 0 ? row.Cards : null;

    public void SelectTutorialItem(int place) => row.Items.ElementAtOrDefault(place)?.Select();

    protected override void OnCreated()
    {
        tidalButton.Set(row.RideTide);
        row.OnLay = item => (item.OnSelect, item.OnLongPress) = (Choose, Ask);
        row.OnUnfold = tidalButton.Offer;
    }

    /// Shows the orders of the first at-bat before anybody sees them. The first stop would take as long as several frames otherwise,
    /// since nothing that it calls has ever run. A part of it in each frame, or what opens the match would stop for it.
    public IEnumerator Rehearse()
    {
        _ = new AtBatOutlook();
        yield return null;
        var menu = new OrderMenu(Offered());
        yield return null;
        Object.Active = true;
        row.Show(menu);
        OnPlay();
    }

    public void Reload()
    {
        if (Object.ActiveInTree) ShowCards();
    }

    public void OnStop()
    {
        Object.Active = true;
        ShowCards();
        if (MatchStopSetting.IsAboutRelief && Relief is { } relief) AskAboutRelief(relief);
        else if (TiredPitcherButton.IsWanted) Relieve();
        IsToRelieve &= Context.AtBat.IsPlayerTurn;
    }

    /// The next stop in the field is for another pitcher.
    public bool IsToRelieve { get; set; }

    /// Another pitcher, while one may still come in.
    public Tactics? Relief => Offered().Find(tactic => tactic.Substitution && tactic.ToPitcher());

    /// A card says all about it.
    public bool HasReliefCard => row.HasReliefCard;

    public void Relieve()
    {
        if (Relief is { } relief) SubmitSubstitution(relief);
    }

    public void OnPlay()
    {
        row.Clear();
        Object.Active = false;
    }

    public void OnWildView(bool on) => Object.Active = !on;
    public void OnDramaMode(bool on) => Object.Active = !on;

    void ShowCards()
    {
        var menu = new OrderMenu(Offered());
        row.Show(menu);
        bool isLesson = Sequence.Sequence.IsTutorial;
        tidalButton.Offer(isLesson ? null : menu);
        helpful = [.. menu.Payable];
        if (isLesson && menu.Offers.Length == 0) Run(PlayOn());
    }

    /// What the orders that are passed over would have been good for.
    void NotePromises(IEnumerable<OrderOffer> passedOver)
    {
        foreach (var offer in passedOver)
            if (offer.Promise is { } promise) Context.GameData!.Promises.Note(offer.Order.Id, Context.AtBat.InningNumber, promise);
    }

    // A newcomer has no other button yet.
    static IEnumerator PlayOn()
    {
        yield return null;
        Speed.Play();
    }

    List<Tactics> Offered() => LogicCore.GetValidTactics().FindAll(IsKnown);

    bool IsKnown(Tactics tactic)
    {
        if (tactic is { MasterTactic: not null, TargetIndex: not TacticsTarget.None }) return true;
        if (reported.Add(tactic.Id)) Log.Error($"Order {tactic.Id} is left out: it has no row, or is for nobody");
        return false;
    }

    // With one press. One that comes with the cards was meant for what was there before.
    void Choose(Tactics tactic)
    {
        if (!row.HasJustMoved && (!Speed.HasJustStopped || Sequence.Sequence.IsTutorial)) Submit(tactic);
    }

    /// As the card does that costs nothing.
    public void LetPlay()
    {
        if (!Speed.HasJustStopped && row.Items.Find(item => item.Model.IsLeftToBench) is { } card) Submit(card.Model);
    }

    void Ask(Tactics tactic)
    {
        if (tactic.IsLeftToBench || Context.Displays.OrderDialog is not { } dialog)
        {
            Submit(tactic);
            return;
        }
        dialog.Set(tactic, () => Submit(tactic));
        dialog.Object.Active = true;
    }

    void Submit(Tactics tactic)
    {
        Context.Displays.ConfigButton?.NoteAnswer(isOrder: !tactic.IsLeftToBench);
        if (tactic.IsLeftToBench)
        {
            NotePromises(helpful);
            Speed.Play();
        }
        else if (tactic.Substitution) SubmitSubstitution(tactic);
        else
        {
            NotePromises(helpful.Where(offer => offer.Order.Substitution));     // a tired pitcher stays in
            Context.Sequence!.Dugout.Give(tactic);
        }
    }

    /// <param name="wanted">Who comes in, if the player has picked her already.</param>
    public void SubmitSubstitution(Tactics tactic, ulong? wanted = null)
    {
        substitutionList.Show(tactic, SubstitutionCandidates.ComingIn(tactic), SubstitutionCandidates.Leaving(tactic, Context.LogicCore.CurrentInning()),
            (target, former) =>
            {
                Substitute(tactic, target, former);
                // else the cards wait for what she says about this batter
                if (tactic.ToPitcher() && !MayTurn || !Array.Exists(helpful, offer => !offer.Order.Substitution)) Speed.Play();
            }, wanted);
    }

    /// Who has just decided about her pitcher is only asked about this batter where the match may turn.
    public static bool HasMoreToSay => MayTurn && OrderMenu.ForPlay().HasChoice;

    static bool MayTurn => Context.AtBat.Moment().IsTurningPoint;

    /// Both pitchers side by side, and what speaks for whom.
    void AskAboutRelief(Tactics relief)
    {
        SubmitSubstitution(relief);
        substitutionList.Advise();
    }

    public static void Substitute(Tactics tactic, PlayerBase target, PlayerBase former)
    {
        var game = Context.GameData!;
        bool isForOne = tactic.ToPitcher() || tactic.ToHitter();
        if (former.Position == Position.Index.Pitcher && !tactic.ToPitcher()) game.stopSetting.Pitchers.Foretold = SubstitutionCandidates.NextInField?.memberId;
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
        AtBatFromSimulator.ClearCache(keepBefore: true);      // now it is her at-bat
        if (isForOne) game.OrderTally.Add(new(tactic.MasterTactic!, Context.AtBat) { Reliever = tactic.ToPitcher() ? target.memberId : null });
        NeoMatchGadgetController.Reload(ReloadType.All);
        Context.Sequence!.Figures.Reload();
        Context.Sequence.Dugout.Welcome(tactic, target);
    }
}
