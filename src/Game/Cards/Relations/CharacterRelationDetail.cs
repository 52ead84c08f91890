using Quorvin.Model.Master;

namespace Quorvin.Dialog.RelationChecker;

/// To which card somebody is bound, and which girl she supports.
public sealed class CharacterRelationDetail : Component
{
    [Layout] readonly CharacterThumbnailBasis _linkedCharacter = null!;
    [Layout] readonly RoundSdFace _trustSupportCharacter = null!;
    [Layout] readonly Text _linkedCharacterDescription = null!, _supportDescription = null!;
    [Layout] readonly SceneObject _linked = null!, _supports = null!, _emptyLinkedMessage = null!, _emptySupportMessage = null!;
    [Layout] readonly Button _removeLinkButton = null!, _removeSupportButton = null!;

    /// Nobody has her on a trust board.
    public static CharacterProfile? SupportedBy(ICharacter card) =>
        Player.CharacterProfiles.Profiles.FirstOrDefault(profile => profile.TrustNodes.Exists(node => node.userCharacterId == card.Id)) is { } found
            ? Master.CharacterProfile.Get(found.characterProfileId) : null;

    public void Init(Action removeLinkAction, Action removeSupportAction)
    {
        _removeLinkButton.OnOneClick(removeLinkAction);
        _removeSupportButton.OnOneClick(removeSupportAction);
    }

    public void Set(ICharacter card)
    {
        var other = card.LinkedMemorialLink?.BaseCharacter;
        (_linked.Active, _emptyLinkedMessage.Active) = (other != null, other == null);
        if (other != null)
        {
            _linkedCharacter.SetCharacter(other, skinOn: true);
            _linkedCharacterDescription.Value = Localize.I.Format("CharacterRelationCheckerDialogLinkDescription", other.CharacterMaster?.asKnownAs,
                other.ProfileMaster?.FullName);
        }
        var girl = SupportedBy(card);
        (_supports.Active, _emptySupportMessage.Active) = (girl != null, girl == null);
        if (girl == null) return;
        _trustSupportCharacter.Load(girl.id, 1);
        _supportDescription.Value = Localize.I.Format("CharacterRelationCheckerDialogSupportDescription", girl.FullName);
    }
}
