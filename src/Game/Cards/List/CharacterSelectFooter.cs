/*
 * Runs the choice of several cards: a tap passes CanSelect, goes to the selector, and
 * ShowSelection then brings the count and the buttons up to date. Every change of the selection
 * has to end in ShowSelection, or the buttons would keep their old state. Subclasses decide which
 * cards qualify, whether the number chosen can be confirmed, and what confirming opens. The
 * selection is emptied both on entering and on leaving the mode.
 */
using R3;

namespace Quorvin.Scene;

/// A mode in which the player chooses several members.
public abstract class CharacterSelectFooter : CharacterListViewFooter
{
    protected const int SelectableUpperLimit = 99;

    /// <summary>
    /// Its SelectableCount starts at 0 and is not set in this class, so a subclass has to set it;
    /// at 0 each new card would count as too many.
    /// </summary>
    protected readonly CharacterSelector selector = new();

    [Layout] readonly GridViewControllerForCharaList listController = null!;
    [Layout] readonly Button confirmButton = null!, clearButton = null!;
    [Layout] readonly Button? sparesButton;
    [Layout] readonly Text selectedCountText = null!;

    /// Allows girls who take part in a story to be chosen. It is visible when there are any.
    [Layout] readonly Toggle successOrderCheckBox = null!;

    /// The list shows the reserve, where no girl takes part in a story.
    [Layout] protected readonly bool wareHousesMode;

    protected bool StoryMembersToo => successOrderCheckBox.IsOn;

    /// The message when the player taps more cards than allowed.
    protected virtual string WhyNoMore => Localize.I.Format("MostChosen", SelectableUpperLimit);

    protected override void OnCreated()
    {
        confirmButton.OnOneClick(OpenConfirmDialog);
        clearButton.OnOneClick(ClearSelectedState);
        sparesButton?.OnOneClick(ChooseSpares);
        selector.OnOverSelectable += () => DialogUtil.ShowOkDialog(Localize.I.Get("WareHousesStoreSelectMaxTitle"), WhyNoMore);
        Own(successOrderCheckBox.Changes.Subscribe(AllowStoryMembers));
    }

    public override void OnModeEnter()
    {
        // Has to come first: the base method makes story members unselectable in the decoration,
        // and the last line here sets that again from the check box.
        base.OnModeEnter();
        ClearSelectedState();
        successOrderCheckBox.Object.Active = !wareHousesMode && Player.SuccessOrder.Data?.Orders.Exists(order => order.Characters.Count > 0) == true;
        successOrderCheckBox.IsOn = Preferences.GetInt(ListItemRectangularDecorationController.SuccessOrderCheckBoxKey) == 1;
        decoration?.SetCharactersInSuccessOrderSelectable(StoryMembersToo);
    }

    public override void OnModeExit()
    {
        base.OnModeExit();
        // The marks and numbers sit on the list's elements, so without this they would still be
        // there in the next mode.
        ClearSelectedState();
    }

    public override void OnItemSelected(CharacterListItemRectangular charaItem)
    {
        // Cards without a character, and those the mode refuses, are ignored without a message.
        if (charaItem.CharacterListStatus?.Chara is not { } character || !CanSelect(character)) return;
        selector.OnItemSelected(charaItem);
        ShowSelection();
    }

    /// Deselects cards that have just become unselectable: the player could no longer do it.
    public override void OnUpdateLockFlag(ICharacter changed)
    {
        selector.Remove(character => !CanSelect(character));
        ShowSelection();
        base.OnUpdateLockFlag(changed);
    }

    public void ClearSelectedState()
    {
        selector.ClearSelected();
        ShowSelection();
    }

    void ChooseSpares()
    {
        var spares = Player.Character.SparesAmong([.. listController.GetCharacters().OfType<Character>()]);
        // Add skips cards already chosen and stops at the selector's limit without raising
        // OnOverSelectable. With a limit of 99 and 95 chosen, at most 4 spares are added.
        selector.Add(spares.Select(card => listController.FindCharacterListStatus(card.id)!));
        ShowSelection();
    }

    void AllowStoryMembers(bool allowed)
    {
        Preferences.SetInt(ListItemRectangularDecorationController.SuccessOrderCheckBoxKey, allowed ? 1 : 0);
        // Story members chosen while the box was on must not stay in the selection once it is off.
        if (!allowed) selector.Remove(character => character.IsInSuccessOrder());
        ShowSelection();
        decoration?.SetCharactersInSuccessOrderSelectable(allowed);
    }

    protected void ShowSelection()
    {
        listController.ClearAllTargetObject();
        selectedCountText.Value = $"{selector.SelectedCount}";
        string? nobody = selector.SelectedCount > 0 ? null : "NobodyChosenYet";
        clearButton.OpenUnless(nobody);
        // An empty selection takes precedence as the reason, so ConfirmEnable is asked only when
        // at least one card is chosen.
        confirmButton.OpenUnless(nobody ?? (ConfirmEnable() ? null : "NoRoomForSoMany"));
        UpdateCount();
    }

    /// <summary>
    /// Asked at each tap and again for all chosen cards after a lock changes, so the answer must
    /// reflect the card's current state.
    /// </summary>
    protected abstract bool CanSelect(Model.Character character);
    protected abstract bool ConfirmEnable();
    protected abstract void UpdateCount();
    protected abstract void OpenConfirmDialog();
}
