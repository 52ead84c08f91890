namespace Quorvin.Match.Game.NeoUi;

using System.Collections;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Ui;
using Quorvin.Match.NeoLogic;
using Quorvin.Scene.MatchSetting;

/// The orders that can be given while the match is stopped.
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
        row.OnLay = item => (item.OnSelect, item.OnLongPress) = (Choose, Ask);
    }

    /// Builds the orders for the first at-bat in advance, because the first stop would otherwise take several frames. The work is
    /// spread over several frames, so that the opening doesn't stutter.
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
        if (MatchStopSetting.IsAboutRelief && PitcherWatch.Relief is { } relief) AskAboutRelief(relief);
        else if (TiredPitcherButton.IsWanted) Relieve();
        IsToRelieve &= Context.AtBat.IsPlayerTurn;
    }

    /// The next stop in the field is for a change of pitchers.
    public bool IsToRelieve { get; set; }

    /// A card already recommends the change of pitchers.
    public bool HasReliefCard => row.HasReliefCard;

    public void Relieve()
    {
        if (PitcherWatch.Relief is { } relief) SubmitSubstitution(relief);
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

    /// Stores the chances of the orders that the player didn't give.
    void NotePromises(IEnumerable<OrderOffer> passedOver)
    {
        foreach (var offer in passedOver)
            if (offer.Promise is { } promise) Context.GameData!.Promises.Note(offer.Order.Id, Context.AtBat.InningNumber, promise);
    }

    // The tutorial has no other button yet.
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

    // Gives the order with a single press. A press right after the cards appear is ignored, because it was meant for something
    // else.
    void Choose(Tactics tactic)
    {
        if (!Speed.HasJustStopped || Sequence.Sequence.IsTutorial) Submit(tactic);
    }

    /// Does the same as the card that gives no order.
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
        row.NoteSeen();
        if (tactic.IsLeftToBench)
        {
            NotePromises(helpful);
            Speed.Play();
        }
        else if (tactic.Substitution) SubmitSubstitution(tactic);
        else
        {
            NotePromises(helpful.Where(offer => offer.Order.Substitution));     // the player has decided to keep a tired pitcher
            Context.Sequence!.Dugout.Give(tactic);
        }
    }

    /// The cards stay open for an order about the same batter.
    /// <param name="wanted">The player to bring in, if the user has already picked her.</param>
    public void SubmitSubstitution(Tactics tactic, ulong? wanted = null)
    {
        substitutionList.Show(tactic, SubstitutionCandidates.ComingIn(tactic), SubstitutionCandidates.Leaving(tactic, Context.LogicCore.CurrentInning()),
            (target, former) => Context.Sequence!.Dugout.Substitute(tactic, target, former), wanted);
    }

    /// Shows both pitchers side by side, with the arguments for each.
    void AskAboutRelief(Tactics relief)
    {
        SubmitSubstitution(relief);
        substitutionList.Advise();
    }
}
