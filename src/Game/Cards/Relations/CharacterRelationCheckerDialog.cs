/*
 * Shows one card in two views that share a tab toggle: its relations, and the cards it could be
 * linked to. Load wires the callbacks once, while Show supplies the card that they read when
 * pressed. Both removals ask for confirmation first.
 */
using Quorvin.Dialog.RelationChecker;
using R3;

namespace Quorvin.Scene;

/// Shows a card's relations to others, and the cards to which it could be linked.
public sealed class CharacterRelationCheckerDialog : DialogBase<CharacterRelationCheckerDialog, ICharacter>
{
    [Layout] readonly CharacterRelationDetail relationDetail = null!;
    [Layout] readonly CharacterRelationLinkableList linkableList = null!;
    [Layout] readonly Toggle relationDetailTab = null!;
    [Layout] readonly Button closeButton = null!;

    /// <summary>
    /// Set by Show; the callbacks registered in Load read it only when they run, so they act on the
    /// card shown last.
    /// </summary>
    ICharacter model = null!;

    public override void Load()
    {
        // One toggle drives both views, so switching one on switches the other off.
        Own(relationDetailTab.Changes.Subscribe(on => (relationDetail.Object.Active, linkableList.Object.Active) = (on, !on)));
        relationDetail.Init(RemoveLink, RemoveSupport);
        closeButton.OnOneClick(OnBackEvent);
    }

    public override void Show(ICharacter card)
    {
        model = card;
        relationDetailTab.IsOn = true;
        Set();
    }

    /// <summary>
    /// Runs on Show and again after a link is removed, so that both views reflect the change.
    /// </summary>
    void Set()
    {
        relationDetail.Set(model);
        linkableList.Set(model);
    }

    // The list behind this dialog may have to remove a mark.
    protected override void OnBackEvent()
    {
        Close();
        if (SceneManager.I.CurrentScene is CharacterListScene list) list.Unmask();
    }

    void RemoveLink()
    {
        // Does nothing without a link or without a character at its other end. The link found here
        // is the one removed, even though the answer comes later.
        if (model.LinkedMemorialLink is not { BaseCharacter: { } other } link) return;
        OkCancelDialog.ShowYesNoDialog(Localize.I.Get("CharacterRelationCheckerDialogRemoveLink"),
            Localize.I.Format("CharacterRelationCheckerDialogRemoveLinkDescription",
                model.CharacterMaster?.asKnownAs, model.ProfileMaster?.FullName, other.CharacterMaster?.asKnownAs, other.ProfileMaster?.FullName))
            .Where(sure => sure)
            .Subscribe(_ => NetworkManager.I.Connect(new TaskListInfo(new MemorialLinkUpdateCharacterTask(link.id, null, null, null)) { OnSuccess = Set }));
    }

    void RemoveSupport()
    {
        // Confirming sends no request from here; it opens the trust scene of the girl who gives
        // the support.
        if (CharacterRelationDetail.SupportedBy(model) is not { } girl) return;
        OkCancelDialog.ShowYesNoDialog(Localize.I.Get("CharacterRelationCheckerDialogRemoveSupport"),
            Localize.I.Format("CharacterRelationCheckerDialogRemoveSupportDescription",
                model.CharacterMaster?.asKnownAs, model.ProfileMaster?.FullName, girl.FullName))
            .Where(sure => sure).Subscribe(_ => CharacterTrustDetailScene.ChangeScene(new(girl.id), SceneOption.Additive));
    }
}
