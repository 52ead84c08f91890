/*
 * Drives line-up proposals and saving from three buttons, with the scene's shared Draft as the
 * only state that passes between them. A proposal runs through AutoFormationRoutine, which
 * remembers the draft, calculates new cells, writes them back, reloads the views and then tells
 * the player at most one thing: why the team is weaker, or what changed. Saving goes through
 * RequestHelper.Save, and its callback runs only on success. The tag for a stronger line-up is
 * visible only while the draft equals the saved order.
 */
using System.Collections;
using Quorvin.Scene.Order;
using Quorvin.Scene.OrderFormation.Helper;
using Quorvin.Scene.OrderFormation.Logic;
using R3;

namespace Quorvin.Scene.OrderFormation.UI;

/// The buttons that propose a line-up, and save the current one.
public sealed class Footer : Component
{
    [Layout] readonly Button orderSaveToSlotButton = null!, orderAutoFormationButton = null!, orderConfirmButton = null!;

    [Layout] readonly StrongerLineUpTag strongerLineUp = null!;

    [Layout] public OrderSaveAnimation OrderSaveAnimation { get; private set; } = null!;

    protected override void OnCreated()
    {
        orderSaveToSlotButton.OnOneClick(() => OrderSetScene.ChangeScene(this.Draft, SceneOption.Additive));
        orderAutoFormationButton.OnOneClick(ProcessAutoFormation);
        orderConfirmButton.OnOneClick(ProcessConfirmOrder);
        // The tag compares Player.Team, the saved team, so it is hidden as soon as the draft
        // differs from that.
        Watch(() => this.Draft.EqualOrders, isSaved =>
        {
            if (isSaved) Run(Compare());
            else strongerLineUp.Object.Active = false;
        });
    }

    // The player may have started to change something in the meantime.
    IEnumerator Compare()
    {
        yield return strongerLineUp.Compare();
        // Compare sets Active itself, so this can only hide the tag and never shows one without a
        // proposal.
        strongerLineUp.Object.Active &= this.Draft.EqualOrders;
    }

    public void ProcessAutoFormation()
    {
        // Closing the dialog yields None, which is filtered out so that no calculation starts.
        if (FromSecondDay.HasCome) OrderRecommendDialog.OpenAsObservable().Where(kind => kind != OrderRecommendEnum.None)
            .Subscribe(kind => Run(AutoFormationRoutine(kind)));
        else ProposeBest();     // she doesn't know the other options yet
    }

    public void ProposeBest() => Run(AutoFormationRoutine(OrderRecommendEnum.Balance));

    public void ProcessConfirmOrder()
    {
        // Compared before the request, because the callback runs after RequestSaveOrder has
        // already given the draft the order from the server.
        bool isWeaker = this.Draft.EditingStrength.Score.TotalScore < this.Draft.OriginStrength.Score.TotalScore;
        RequestHelper.Save(this.Draft, () =>
        {
            this.Draft.NotifyOriginOrderChanged();
            OrderSaveAnimation.StartAnimation(Localize.I.Get("OrderSaveDefault"));
            this.LineUpScreen?.Conclude(isWeaker);
        });
    }

    IEnumerator AutoFormationRoutine(OrderRecommendEnum recommend)
    {
        // Read before SetEditingOrder overwrites the draft; the messages at the end compare
        // against these values.
        var (captain, before, strength) = (this.Draft.EditingCaptainId, this.Draft.EditingOrder, this.Draft.EditingStrength.Score);
        var takeBack = this.Draft.Remember();
        using (ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.None))
        {
            List<TeamCharacter> cells = [];
            // The proposal must be better than the saved line-up, not just than the current attempt.
            // It doesn't remove girls whom the player has put on the bench.
            var saved = this.Draft.OriginStrength.Score;
            // With 1000 saved against 900 now, the saved line-up is the starting point if it has
            // at least as many members; with fewer, the current attempt stays the starting point.
            bool wasStronger = saved.TotalScore > strength.TotalScore && saved.Members >= strength.Members;
            // The current captain is kept unless the calculation starts from a saved line-up that
            // she isn't in.
            ulong leader = wasStronger && !this.Draft.OriginOrder.Exists(cell => cell.id == captain) ? this.Draft.OriginCaptainId : captain;
            yield return AutoFormation.CalculateRecommendedOrder(recommend, result => cells = result, (wasStronger ? this.Draft.OriginOrder : before, leader));
            // The proposal for today's form is dropped if it scores lower with form than the
            // previous cells; a tie keeps it.
            if (recommend == OrderRecommendEnum.Condition && WithForm(cells) < WithForm(before)) cells = before;
            Captaincy.Note(captain, cells);
            this.Draft.SetEditingOrder(cells, AutoFormation.StrongestCaptain(cells, leader));
            // Any other kind of proposal clears the flag again.
            this.Draft.IsForToday = recommend == OrderRecommendEnum.Condition;
        }
        this.LineUpScreen?.ReloadAllActiveViews();
        if (WhyWeaker(before, strength, recommend) is { } reason) this.LineUpScreen?.Tell(reason, takeBack, "UndoToast");
        else if (NewsSince(before, captain, strength, recommend) is { } news) PassingNote.Show(news);
    }

    /// Explains why the team is weaker. Null when the player has no reason to wonder.
    string? WhyWeaker(List<TeamCharacter> before, TeamGradeScoreCalculator.Result strength, OrderRecommendEnum recommend)
    {
        var now = this.Draft.EditingStrength.Score;
        int lost = strength.TotalScore - now.TotalScore;
        // Silent when the score held or rose, when form was the aim, when the bench explains the
        // drop, or when someone in the previous line-up was in practice. A fall from 1000 to 940
        // gives 60, which only the text for kinds other than Balance mentions.
        if (lost <= 0 || recommend == OrderRecommendEnum.Condition || now.IsLoweredByBench(strength)
            || before.Exists(cell => cell.Character?.IsInPractice() == true)) return null;
        return recommend == OrderRecommendEnum.Balance ? Localize.I.Get("LineUpBetterAtBat") : Localize.I.Format("LineUpWeaker", lost);
    }

    /// <summary>
    /// No captain or captain skills go in, so a change of captain alone doesn't shift this score.
    /// </summary>
    static int WithForm(List<TeamCharacter> cells) => TeamStrength.Of(cells, captainSkills: null).WithFormOf(cells);

    /// Changes that aren't visible on the field.
    string? NewsSince(List<TeamCharacter> before, ulong captain, TeamGradeScoreCalculator.Result strength, OrderRecommendEnum recommend)
    {
        var now = this.Draft.EditingOrder;
        if (before.ValueEquals(now) && captain == this.Draft.EditingCaptainId)
            return recommend is OrderRecommendEnum.Balance or OrderRecommendEnum.Condition
                ? Localize.I.Format("LineUpStrongest", now.CountOnBench()) : Localize.I.Get("LineUpSame");
        // Each entry is null when it has nothing to say, and OfType drops those. A score with form
        // of 1050 after 1020 reports a gain of 30.
        string?[] news = [now.NamesSince(before), this.Draft.NewCaptainSince(captain),
            this.Draft.EditingStrength.Score.IsLoweredByBench(strength) ? Localize.I.Get("LineUpBenchAverage") : null,
            recommend == OrderRecommendEnum.Condition && WithForm(now) - WithForm(before) is > 0 and var gain
                ? Localize.I.Format("LineUpGainWithForm", gain) : null];
        if (news.OfType<string>().ToArray() is { Length: > 0 } lines) return string.Join('\n', lines);
        return before.TrueForAll(IsWhereSheWas) ? Localize.I.Get("LineUpNewBattingOrder") : null;

        // The batting order is left out on purpose: if id, position and pitcher turn all match,
        // the new batting order is what gets reported.
        bool IsWhereSheWas(TeamCharacter cell) => now.Exists(other =>
            (other.id, other.position, other.pitcherTurn) == (cell.id, cell.position, cell.pitcherTurn));
    }
}
