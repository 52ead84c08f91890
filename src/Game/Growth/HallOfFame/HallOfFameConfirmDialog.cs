/*
 * Confirms the entry into the hall of fame, sends the request and celebrates before it closes with
 * true. Submit starts SubmitCoroutine, which locks the dialog until the server has answered. A
 * refusal unlocks it and leaves it open for another try, while success keeps it locked through
 * both animations.
 */
using System.Collections;

namespace Quorvin.Dialog;

/// Uses the letter of recommendation. True when she has entered the hall of fame.
public sealed class HallOfFameConfirmDialog : DialogBase<HallOfFameConfirmDialog, HallOfFameConfirmDialog.Argument, bool>
{
    public sealed record Argument(ulong TargetCharacterId);

    [Layout] readonly Text materialRequirementText = null!;
    [Layout] readonly MaterialRequirementListItem materialRequirement = null!;
    [Layout] readonly Button submitButton = null!, cancelButton = null!;
    [Layout] readonly HallOfFameMaterialAnimation hofStarEffect = null!;
    [Layout] readonly HallOfFameNominateAnimation nominateAnimation = null!;

    Argument argument = null!;
    bool isLocked;

    public override void Load()
    {
        submitButton.OnOneClick(Submit);
        cancelButton.OnOneClick(OnBackEvent);
    }

    protected override void OnBackEvent()
    {
        // The back key does not depend on the cancel button, so disabling that button is not
        // enough to stop it during a request.
        if (!isLocked) Close(false);
    }

    public override void Show(Argument argument)
    {
        this.argument = argument;
        // A successful run closes while still locked, so each new showing has to unlock first.
        Lock(false);
        var letter = HallOfFameHelper.Letter;
        materialRequirement.SetMaterialRequirement(letter);
        materialRequirementText.Value = Localize.I.Format("HallOfFameConfirmDialogBodyText", Item.GetMasterItem(letter.ItemType, letter.ItemId).title,
            letter.RequiredQuantity);
    }

    void Lock(bool locked)
    {
        isLocked = locked;
        submitButton.Interactable = cancelButton.Interactable = !locked;
    }

    void Submit()
    {
        if (!isLocked) Run(SubmitCoroutine());
    }

    IEnumerator SubmitCoroutine()
    {
        Lock(true);
        bool inducted = false;
        // The answer arrives through the callback as the last step of the request, so inducted is
        // settled when this coroutine goes on.
        yield return HallOfFameHelper.RequestInductHallOfFame(argument.TargetCharacterId, succeeded => inducted = succeeded);
        if (!inducted)
        {
            Lock(false);
            yield break;
        }
        AudioManager.I.PauseBgm();
        yield return hofStarEffect.PlayAnimation();
        // If the character is not found, only her animation is left out. The dialog still answers
        // true, because the server has accepted.
        if (Player.Character.GetCharacterById(argument.TargetCharacterId) is { } girl) yield return nominateAnimation.PlayAnimation(girl);
        AudioManager.I.ResumeBgm();
        Close(true);
    }
}
