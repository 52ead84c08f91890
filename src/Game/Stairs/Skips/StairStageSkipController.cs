/*
 * Lets the player select a number of skips, previews tickets, stamina, rank and drinks, and sends
 * the request. Show picks the visible panel and Begin resets the selection; each change then goes
 * through the clamping UseTicketCount and UpdateCount, which redraws everything from CalcSkipInfo.
 * After success the result dialog and perhaps a rank dialog come first, then Book writes the
 * remaining amounts. Book either reports through OnExhausted that the chapter's limit is reached
 * or begins anew. The owner sets the callbacks and reads Dirty when closing.
 */
using Quorvin.Model.OrivelleStairs;
using R3;

namespace Quorvin.Scene.Stair;

/// Chooses how many times to skip a stage, and shows the cost in advance.
public sealed class StairStageSkipController : Component
{
    const int MaxSkipCountOnce = 99;
    const float DisabledAlpha = 0.7f;

    StairStageDetailOverlayDialog.Argument argument = null!;
    /// <summary>
    /// The selected number, covering both kinds of ticket. Apart from the reset in Begin, it is
    /// changed through UseTicketCount, which keeps it in range.
    /// </summary>
    int useTicketCount;

    [Layout] readonly SceneObject skipContent = null!, skipBlock = null!, shortestScore = null!;
    [Layout] readonly Text shortestScoreText = null!, eventLimitText = null!, useTicketCountText = null!;
    [Layout] readonly ChangePreviewText dailyTicketCount = null!, itemTicketCount = null!, actCount = null!, youthRankCount = null!, actDrinkCount = null!;
    [Layout] readonly Group dailyPanel = null!, drinkPanel = null!;
    [Layout] readonly Toggle autoDrinkSwitch = null!;
    [Layout] readonly UpDownToggleButton plusButton = null!, minusButton = null!;
    [Layout] readonly Button submitButton = null!, purchaseButton = null!;

    /// Stages were skipped, so the cached data of the chapter is outdated.
    public bool Dirty { get; private set; }

    /// Raised when today's victories in the chapter are used up.
    public Action? OnExhausted { get; set; }

    /// Reports whether the match can be started normally. This isn't possible while a number of skips is selected.
    public Action<bool>? OnStartableChanged { get; set; }

    /// How many skips the tickets, the stamina and the chapter's limit allow.
    public SkipInformation CanSkipInfo => CalcSkipInfo(MaxSkipCountOnce);

    /// <summary>
    /// If 5 skips are possible, 6 becomes 5 and -1 becomes 0, so the buttons can add their step
    /// without a check.
    /// </summary>
    public int UseTicketCount { get => useTicketCount; set => useTicketCount = Math.Clamp(value, 0, CanSkipInfo.SkipCount); }

    Stage Stage => argument.stage;
    bool HasLimit => argument.eventLimit is { limitExistence: true };
    int Daily => argument.dailySkipFreeTicket?.amount ?? 0;
    /// <summary>
    /// The daily tickets are used first. With 3 of them, 5 skips take 3 daily tickets and 2 from
    /// the items.
    /// </summary>
    int UseDailyTicketCount => Math.Min(useTicketCount, Daily);
    int UseItemTicketCount => useTicketCount - UseDailyTicketCount;
    static Item Tickets => Player.Item.GetRequireItem(ItemType.SkipTicket, Model.Master.ItemSkipTicket.Usual);
    static Item Drinks => Player.Item.GetRequireItem(ItemType.RecoverItem, MatchSkipTask.DrinkItemId);
    static User User => Player.User.User!;

    protected override void OnCreated()
    {
        Bind(plusButton, 1);
        Bind(minusButton, -1);
        Own(autoDrinkSwitch.Changes.Subscribe(_ => OnAutoDrinkSwitchChanged()));
        submitButton.OnOneClick(CheckCapacityAndSubmit);
        purchaseButton.OnOneClick(() => DialogUtil.ShowPurchaseStarDialogAsObservable(new($"{GiftableType.Item}::{ItemType.SkipTicket}"), null, UpdateCount));
    }

    void Bind(UpDownToggleButton button, int step)
    {
        button.SetPush(() =>
        {
            UseTicketCount += step;
            UpdateCount();
        });
        button.SetAfterPush(UpdateCount);
    }

    public void Show(StairStageDetailOverlayDialog.Argument argument)
    {
        (this.argument, Dirty) = (argument, false);
        // Exactly one of three panels is shown. Without a master row the value is -1 and skipBlock
        // appears. If grade 4 is required, a best grade of 3 shows shortestScore, and 4 or more
        // shows skipContent.
        int wanted = Stage.MasterModel?.requireMatchGradeForSkip ?? -1;
        skipBlock.Active = wanted < 0;
        shortestScore.Active = wanted >= 0 && Stage.bestMatchGrade < wanted;
        shortestScoreText.Value = Localize.I.Format("MatchSkipShortestScoreMessage", wanted, Stage.bestMatchGrade);
        skipContent.Active = !skipBlock.Active && !shortestScore.Active;
        eventLimitText.Object.Active = HasLimit;
        Begin();
    }

    void Begin()
    {
        useTicketCount = 0;
        autoDrinkSwitch.IsOn = false;
        // Called directly, so the amounts are redrawn even if the assignment above raises no
        // change.
        OnAutoDrinkSwitchChanged();
    }

    void OnAutoDrinkSwitchChanged()
    {
        drinkPanel.Alpha = autoDrinkSwitch.IsOn ? 1 : DisabledAlpha;
        // Assigning the same number clamps it again, because fewer skips may be possible once the
        // drinks are switched off.
        UseTicketCount = useTicketCount;
        UpdateCount();
    }

    SkipInformation CalcSkipInfo(int maxSkipCount)
    {
        // The smallest bound counts. With 3 daily tickets, 4 from the items and 5 victories left,
        // a request for 99 is cut to 5 before the stamina is considered.
        int most = Math.Min(maxSkipCount, Daily + Tickets.Amount);
        if (argument.eventLimit is { limitExistence: true } limit) most = Math.Min(most, limit.remainingWinCount);
        // While the switch is off, 0 drinks are offered, so the calculation can't plan with them.
        return SkipInformation.Calculate(User, User.CurrentAct, Stage.resourceAmount, Stage.GainYouthPoint, most, autoDrinkSwitch.IsOn ? Drinks.Amount : 0);
    }

    void UpdateCount()
    {
        // This is the outcome for the selected number, while CanSkipInfo below tells what would be
        // possible at most. The previews need the first, the states of plusButton and submitButton
        // the second.
        var now = CalcSkipInfo(useTicketCount);
        dailyPanel.Alpha = Daily > 0 ? 1 : DisabledAlpha;
        if (UseDailyTicketCount > 0) dailyTicketCount.Show(Daily, Daily - UseDailyTicketCount);
        else dailyTicketCount.ShowAmountWithDailyMax(Daily, argument.dailySkipFreeTicket?.amountMax ?? 0);
        itemTicketCount.Show(Tickets.Amount, Tickets.Amount - UseItemTicketCount);
        plusButton.SetState(useTicketCount < CanSkipInfo.SkipCount);
        minusButton.SetState(useTicketCount > 0);
        actCount.Show(User.CurrentAct, now.Act);
        youthRankCount.Object.Active = now.YouthRank > User.youthRank;
        youthRankCount.Show(User.youthRank, now.YouthRank);
        actDrinkCount.Show(Drinks.Amount, Drinks.Amount - now.UseDrinkCount);
        useTicketCountText.Value = Localize.I.Format("MatchSkipTicketUseCount", now.SkipCount);
        // The button depends on the possible number and not on the selected one, because
        // submitting with 0 selected skips one game.
        submitButton.OpenUnless(CanSkipInfo.SkipCount > 0 ? null : "StairSkipShort");
        OnStartableChanged?.Invoke(useTicketCount < 1);
        if (argument.eventLimit is { limitExistence: true } limit)
            eventLimitText.Value = Localize.I.Format("MatchSkipEventLimit", limit.remainingWinCount - now.SkipCount);
    }

    void CheckCapacityAndSubmit()
    {
        if (useTicketCount == 0) UseTicketCount = 1;        // without a selected number, one game is skipped
        // It is still 0 when the setter has clamped the 1 away, so no skip is possible.
        if (useTicketCount == 0) return;
        if (!Player.Character.CanGetCharacter(User.characterCapacity))
        {
            CharacterCapacityWarningDialog.Open(null);
            return;
        }
        int drinks = CalcSkipInfo(useTicketCount).UseDrinkCount;
        // The remaining amounts are worked out before the request and later stored as they are.
        // With 3 daily tickets, 4 from the items and 5 skips, 0 and 2 remain.
        var (daily, tickets, drinksLeft) = (Daily - UseDailyTicketCount, Tickets.Amount - UseItemTicketCount, Drinks.Amount - drinks);
        var task = new MatchSkipTask(Stage.stageId, useTicketCount, drinks);
        NetworkManager.I.Connect(new(task)
        {
            OnSuccess = () => StairStageDetailOverlaySkipResultDialog.Ask(new(task.Result!, argument.StairSceneArgument!), _ =>
            {
                // The player's data is updated only now, because the result shows the change from the old rank.
                var (rank, most) = (User.youthRank, User.actMax);
                // From here on, User returns the new data, which is why the old rank and maximum
                // were copied before.
                Player.User.Set(new() { user = task.Result!.user });
                // After a rise in rank, booking waits until its dialog has been closed.
                if (User.youthRank > rank) MatchEventActDialog.Ask(new(rank, most, User), _ => Book(daily, tickets, drinksLeft));
                else Book(daily, tickets, drinksLeft);
            }),
            OnError = NetworkManager.TellRefusal,
        });
    }

    // Subtracts the same amounts as the server.
    void Book(int daily, int tickets, int drinks)
    {
        // Must be set before OnExhausted is raised, because the handler closes the panel, and that
        // reloads the data only if this is true.
        Dirty = true;
        argument.dailySkipFreeTicket?.amount = daily;
        (Tickets.Amount, Drinks.Amount) = (tickets, drinks);
        if (argument.eventLimit is { limitExistence: true } limit)
        {
            // useTicketCount still holds the skipped number here; Begin sets it to 0 and therefore
            // comes last.
            limit.remainingWinCount -= useTicketCount;
            if (limit.IsLimited)
            {
                OnExhausted?.Invoke();
                return;
            }
        }
        Begin();
    }
}
