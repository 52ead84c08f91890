/*
 * Lists the girls who fit a link, previews a candidate beside the current girl, and sends the
 * change. Show stores the link, clears the selection and fills the list; the list then calls
 * SetCharacterInfo for its cells and Select for a click on a free one. The link button passes
 * through CheckLinked, which asks first if the girl would leave another card, and ends in
 * ChangeCharacter. The button on a cell removes the current girl without that check. The dialog
 * answers true only after the server has accepted the change.
 */
using Quorvin.Scene.OrderFormation.UI;
using R3;
using static Quorvin.Model.Master.MemorialLinkExtensions;

namespace Quorvin.Dialog;

/// Chooses the girl who is linked to a card, and compares her with the current one. True when the player has changed or removed her.
public sealed class MemorialLinkCharacterChangeDialog : DialogBase<MemorialLinkCharacterChangeDialog, MemorialLink, bool>
{
    MemorialLink model = null!;
    CharacterListElement? characterOnSelect;
    IReadOnlyList<Character> team = [];

    [Layout] readonly GridViewControllerForCharaListSquareFull charaList = null!;
    [Layout] readonly LinkCharacterPreview current = null!, target = null!;
    [Layout] readonly Text titleText = null!, emptyText = null!;
    [Layout] readonly Button linkButton = null!, trainingButton = null!, closeButton = null!;

    public override void Load()
    {
        linkButton.OnOneClick(CheckLinked);
        trainingButton.OnOneClick(Train);
        closeButton.OnOneClick(() => Close(false));
        charaList.TrainingAvailable = true;
        charaList.SetCharacterInfo = SetCharacterInfo;
        charaList.OnNodeButtonClicked = cell =>
        {
            // Masked cells and the cell for removal can't be selected. HasMaskType is written by
            // SetCharacterInfo.
            if (cell.CharacterListStatus is { Chara: not null, HasMaskType: false } free) Select(free);
        };
    }

    public override void Show(MemorialLink link)
    {
        (model, team) = (link, Player.Team.GetCharactersInOrder());
        titleText.Value = link.IsPhotoLink ? Localize.I.Get("MemorialLinkTypePhoto") : link.LinkType.TypeText();
        // Passing the lent skills masks the others that she has.
        current.Show(link, [link.value1, link.value2]);
        // Drops a selection from before, and brings the buttons and the right preview into their
        // empty state.
        Select(null);
        DisplayCharacterList();
    }

    void DisplayCharacterList()
    {
        var to = model.BaseCharacter!;
        List<Character?> listed =
            [.. Player.Character.Characters.Where(girl => LinkRules.MayBind(girl, to, model, Player.MemorialLink.Data?.memorialLinks ?? [], team))];
        // Null stands for removing the current girl.
        if (model.LinkCharacter is { } bound) listed.InsertRange(0, [null, bound]);
        emptyText.Object.Active = listed.Count == 0;
        emptyText.Value = Localize.I.Format("MemorialLinkNobodyFits", Master.CharacterProfile.Get(model.CharacterProfileId)?.FullName);
        charaList.Refresh();
        charaList.SetCharacterList(listed);
        charaList.SetInitNodes();
    }

    void SetCharacterInfo(CharacterListItemSquareFull cell)
    {
        // Set before the return below, because the cell for removal has no girl but needs this
        // action.
        cell.SetActionOrderBenchSetOffButton(() => ChangeCharacter(null));
        cell.SetOrderBenchSetOffText(Localize.I.Get("RelationUntie"));
        if (cell.CharacterListStatus is not { Chara: { } girl } element) return;
        // The current girl counts as linked even if she also plays together with the card, so that
        // reason comes first.
        var mask = girl.id == model.LinkUserCharacterId ? MaskType.Linked : LinkRules.PlayTogether(girl, model.BaseCharacter!, team) ? MaskType.Stamen
            : MaskType.None;
        // This flag also blocks the click, so a mask is more than a look.
        element.HasMaskType = mask != MaskType.None;
        cell.SetActiveStamenMask(element.HasMaskType);
        cell.SetMaskReasonText(element.HasMaskType ? Localize.I.Get($"MaskReasonText{mask}") : "");
    }

    void Select(CharacterListElement? element)
    {
        // The old frame goes off before the new one comes on; in the other order, selecting the
        // same girl twice would leave her without a frame.
        characterOnSelect?.IsFrameTarget = false;
        element?.IsFrameTarget = true;
        characterOnSelect = element;
        charaList.ClearAllTargetObject();
        linkButton.OpenUnless(element != null ? null : "NobodyChosenYet");
        // Training needs no selection if a girl is linked already, since Train falls back on her.
        trainingButton.OpenUnless(element != null || model.LinkCharacter != null ? null : "NobodyChosenYet");
        // No skills are chosen yet for a candidate, so null leaves them all unmasked.
        target.Show(element?.Chara is { } girl ? With(girl) : null, null);
    }

    // A copy that isn't part of the player's records.
    MemorialLink With(Character girl)
    {
        var link = new MemorialLink();
        link.Sync(model);
        link.LinkUserCharacterId = girl.id;
        // Has to follow the new id, because the level that takes effect depends on the linked
        // girl.
        link.CheckExcessAndRefreshLevel();
        return link;
    }

    void CheckLinked()
    {
        if (characterOnSelect?.Chara is not { } girl) return;
        // A girl who is free is linked at once; one on another card needs a yes, and her old link
        // is passed on to be emptied.
        if (girl.LinkedMemorialLink is not { BaseCharacter: { } other } elsewhere) ChangeCharacter(girl);
        else OkCancelDialog.ShowYesNoDialog(Localize.I.Get("CharacterRelationCheckerDialogRemoveLink"),
            Localize.I.Format("MemorialLinkDetachAlreadyAttachedAnotherLinkConfirm", other.CharacterMaster?.asKnownAs, other.ProfileMaster?.FullName))
            .Where(yes => yes).Subscribe(_ => ChangeCharacter(girl, elsewhere));
    }

    // She becomes a favorite, so that she can't be removed by mistake.
    void ChangeCharacter(Character? girl, MemorialLink? elsewhere = null)
    {
        // All steps travel in one request, and in this order: the girl leaves her old link before
        // she enters the new one. Moving a girl who isn't a favorite makes three tasks. A null
        // girl makes just one, which empties this link.
        List<ApiTask> tasks = [];
        if (elsewhere != null) tasks.Add(new MemorialLinkUpdateCharacterTask(elsewhere.id, null));
        tasks.Add(new MemorialLinkUpdateCharacterTask(model.id, girl?.id));
        if (girl is { favorite: false }) tasks.Add(new CharactersFavoriteTask(girl.id));
        NetworkManager.I.Connect(new(tasks) { OnSuccess = () => Close(true) });
    }

    void Train()
    {
        // Read before the dialog closes. The button is open only if one of the two girls exists.
        ulong id = characterOnSelect?.Chara?.id ?? model.LinkUserCharacterId;
        Close(false);
        SceneManager.I.CurrentScene!.Leave(() => CharacterTrainingScene.ChangeScene(id));
    }
}
