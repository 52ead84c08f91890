/*
 * Takes the selection from the button press to the animation. StartLevelup checks it, Confirm and
 * Train ask what has to be asked, and ExecuteLevelup sends the request. On success the budget is
 * lowered locally, the selection is emptied and the animation plays; on an error the selection
 * stays as it is. The lists of ids and supplies are shared with the rest of the view, so what the
 * animation needs is gathered before they are cleared.
 */
using R3;

namespace Quorvin.Scene;

// Performs the training.
public sealed partial class LevelupSetupView
{
    const string LevelupCardVoiceId = "voice_002";

    /// After these refusals the player reads the reason, and chooses again.
    static readonly List<Reason> HandlingErrorCodes =
    [
        Reason.UnknownCard, Reason.CardLocked, Reason.CardInLineUp, Reason.WrongBreaks, Reason.CardInDrill, Reason.CardBound, Reason.CardAway,
        Reason.NoBudget,
    ];

    [Layout] readonly LevelupAnimation levelupAnimation = null!;

    public bool IsPlayingAnimation() => levelupAnimation.Object.Active;

    public string Luck => levelupAnimation.Luck;

    public void SetLevelupAnimationFinishCallback(Action<LevelupResultDialog.Beginning> callback) => levelupAnimation.SetSkipCallback(callback);

    void StartLevelup()
    {
        // DropHeld comes before the price check. If it removes a card the press ends here, and the
        // player sees the changed selection before trying again.
        if (TargetPlayerCharacter is not { } target || DropHeld() || !IsPossible(TrainingOf(target))) return;
        // Asks first when level, excesses and potential are all at their maximum. If any of them
        // can still rise, the usual path follows.
        if (!target.IsMaxLevel() || !target.Excesses.IsMax() || !target.IsMaxPotential())
        {
            Confirm(target);
            return;
        }
        OkCancelDialog.OpenAsObservable(new()
        {
            title = Localize.I.Get("LevelupConfirm"),
            description = Localize.I.Get("LevelupLimitWarningDescription"),
            okButton = OkCancelDialog.ButtonParameter.Submit(Localize.I.Get("Levelup")),
        }).Where(goOn => goOn).Subscribe(_ => Confirm(target));
    }

    /// A card may have been locked in its details in the meantime.
    bool DropHeld()
    {
        // Removes ids that lead to no girl as well as girls who are held. Zero removed means the
        // selection is unchanged and needs no reload.
        if (StuffCharacterId.RemoveAll(id => Player.Character.GetCharacterById(id) is not { } girl || PlayerClubLife.I.HoldOn(girl) != Hold.None) == 0)
            return false;
        Reload();
        return true;
    }

    // A question is needed only when girls leave the club. Supplies are listed with their price, and
    // for duplicates of her card the next dialog asks which values to raise.
    void Confirm(Character target)
    {
        // Goes straight on without girls, or if every girl can serve as an excess and the training
        // breaks a limit. One girl who cannot is enough to bring up the dialog.
        if (Stuffs.Count == 0 || Stuffs.TrueForAll(target.CanExcess) && TrainingOf(target).Breaks > 0) Train(target);
        else CharacterLevelupConfirmDialog.ShowDialog(Stuffs, SelectedMaterials, () => Train(target));
    }

    void Train(Character target)
    {
        var training = TrainingOf(target);
        // Without a break there are no values to choose, and null is passed on. ExecuteLevelup
        // later tells the animation about breaks by that null.
        if (training.Breaks < 1) ExecuteLevelup(target, training, null);
        else ExcessConfirmDialog.Open(new(target, training.After(), training.Breaks, WarningBeforeBreaks,
            excesses => ExecuteLevelup(target, training, excesses)));
    }

    // The card may just have been scouted. Other losses are shown in red.
    string WarningBeforeBreaks
    {
        get
        {
            // A break from supplies alone uses up no girl, so there is nothing to warn about.
            if (Stuffs.Count == 0) return "";
            string cards = Localize.I.Format("TrainingUsesUp", Localize.I.List(Stuffs.Select(card => $"{card.ProfileMaster?.firstName} Lv{card.level}")));
            string loss = TrustDeepening.WarningBefore(StuffCharacterId);
            return loss == "" ? cards : $"{cards} <color={CommonUtil.ConvertToColorCode(Theme.Color("danger.text"))}>{loss}</color>";
        }
    }

    void ExecuteLevelup(Character target, Training training, Dictionary<string, int>? excesses)
    {
        var task = new CharactersLevelupTask(target.id, StuffCharacterId, CharacterMaterialParam.Of(SelectedMaterials), excesses);
        // A new list, built before the request, so it still holds the girls and supplies after
        // Animate has cleared the selection.
        var used = UsedUp;
        NetworkManager.I.Connect(new(TrustDeepening.ReplaceBefore(StuffCharacterId, task))
        {
            OnSuccess = () =>
            {
                // Spared materials are not paid for. With a price of 5,000 and spared ones worth
                // 1,000, the budget drops by 4,000.
                Pay(training.Price - target.GetConsumeClubBudget(task.Spared));
                Animate(target, used, task, excesses != null);
            },
            OnError = error => NetworkManager.ShowApiErrorDialog(error, HandlingErrorCodes),
        });
    }

    List<ICharacter> UsedUp => [.. Stuffs, .. SelectedMaterials];

    static void Pay(int price)
    {
        // Changes a copy and sets it as the new user, instead of writing to the current one.
        // Without a user, nothing is paid.
        if (Player.User.User?.Copy() is not { } user) return;
        // The budget is unsigned, so the amount is capped to keep it from wrapping around. A
        // budget of 300 and a price of 500 leave 0.
        user.clubBudget -= Math.Min(user.clubBudget, (ulong)price);
        Player.User.Set(new() { user = user });
    }

    void Animate(Character target, List<ICharacter> used, CharactersLevelupTask done, bool breaks)
    {
        AudioManager.I.PauseBgm();
        AudioManager.I.PlayVoiceCard(target.SkinCharacter?.soundId ?? 0, LevelupCardVoiceId);
        // Cleared here, after success, so that a refused training leaves the player's selection in
        // place.
        StuffCharacterId.Clear();
        SelectedMaterials.Clear();
        levelupAnimation.Play(target, used, done.ResponseLevelupQuality, done.Spared, breaks);
    }
}
