using Quorvin.Dialog.RelationChecker;
using R3;

namespace Quorvin.Scene;

/// How a card is tied to others, and to whom it could still be bound.
public sealed class CharacterRelationCheckerDialog : DialogBase<CharacterRelationCheckerDialog, ICharacter>
{
    [Layout] readonly CharacterRelationDetail _relationDetail = null!;
    [Layout] readonly CharacterRelationLinkableList _linkableList = null!;
    [Layout] readonly Toggle _relationDetailTab = null!;
    [Layout] readonly Button _closeButton = null!;

    ICharacter model = null!;

    public override void Load()
    {
        Own(_relationDetailTab.Changes.Subscribe(on => (_relationDetail.Object.Active, _linkableList.Object.Active) = (on, !on)));
        _relationDetail.Init(RemoveLink, RemoveSupport);
        _closeButton.OnOneClick(OnBackEvent);
    }

    public override void Show(ICharacter card)
    {
        model = card;
        _relationDetailTab.IsOn = true;
        Set();
    }

    void Set()
    {
        _relationDetail.Set(model);
        _linkableList.Set(model);
    }

    // The list behind may mark her no longer.
    protected override void OnBackEvent()
    {
        Close();
        if (SceneManager.I.CurrentScene is CharacterListScene list) list.Unmask();
    }

    void RemoveLink()
    {
        if (model.LinkedMemorialLink is not { BaseCharacter: { } other } link) return;
        OkCancelDialog.ShowYesNoDialog(Localize.I.Get("CharacterRelationCheckerDialogRemoveLink"),
            Localize.I.Format("CharacterRelationCheckerDialogRemoveLinkDescription",
                model.CharacterMaster?.asKnownAs, model.ProfileMaster?.FullName, other.CharacterMaster?.asKnownAs, other.ProfileMaster?.FullName))
            .Where(sure => sure)
            .Subscribe(_ => NetworkManager.I.Connect(new TaskListInfo(new MemorialLinkUpdateCharacterTask(link.id, null, null, null)) { OnSuccess = Set }));
    }

    void RemoveSupport()
    {
        if (CharacterRelationDetail.SupportedBy(model) is not { } girl) return;
        OkCancelDialog.ShowYesNoDialog(Localize.I.Get("CharacterRelationCheckerDialogRemoveSupport"),
            Localize.I.Format("CharacterRelationCheckerDialogRemoveSupportDescription",
                model.CharacterMaster?.asKnownAs, model.ProfileMaster?.FullName, girl.FullName))
            .Where(sure => sure).Subscribe(_ => CharacterTrustDetailScene.ChangeScene(new(girl.id), SceneOption.Additive));
    }
}
