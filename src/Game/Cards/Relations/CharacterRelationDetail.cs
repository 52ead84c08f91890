/*
 * Fills two halves of a dialog about one card: the card it is linked to and the girl whose trust
 * board holds it. Init registers the actions of the two remove buttons, while Set fills in a card
 * and can run again for another. In each half either the content or its empty message is active.
 */
using Quorvin.Model.Master;

namespace Quorvin.Dialog.RelationChecker;

/// The card to which this one is linked, and the girl whom it supports.
public sealed class CharacterRelationDetail : Component
{
    [Layout] readonly CharacterThumbnailBasis linkedCharacter = null!;
    [Layout] readonly RoundSdFace trustSupportCharacter = null!;
    [Layout] readonly Text linkedCharacterDescription = null!, supportDescription = null!;
    [Layout] readonly SceneObject linked = null!, supports = null!, emptyLinkedMessage = null!, emptySupportMessage = null!;
    [Layout] readonly Button removeLinkButton = null!, removeSupportButton = null!;

    /// The girl whose trust board holds this card; null for none.
    public static CharacterProfile? SupportedBy(ICharacter card) =>
        Player.CharacterProfiles.Profiles.FirstOrDefault(profile => profile.TrustNodes.Exists(node => node.userCharacterId == card.Id)) is { } found
            ? Master.CharacterProfile.Get(found.characterProfileId) : null;

    public void Init(Action removeLinkAction, Action removeSupportAction)
    {
        removeLinkButton.OnOneClick(removeLinkAction);
        removeSupportButton.OnOneClick(removeSupportAction);
    }

    public void Set(ICharacter card)
    {
        // Null both when the card has no link and when the link has no base character; the empty
        // message covers both.
        var other = card.LinkedMemorialLink?.BaseCharacter;
        (linked.Active, emptyLinkedMessage.Active) = (other != null, other == null);
        if (other != null)
        {
            linkedCharacter.SetCharacter(other, skinOn: true);
            linkedCharacterDescription.Value = Localize.I.Format("CharacterRelationCheckerDialogLinkDescription", other.CharacterMaster?.asKnownAs,
                other.ProfileMaster?.FullName);
        }
        // Compares card.Id with the trust nodes in the player's profiles; the first profile that
        // holds it wins.
        var girl = SupportedBy(card);
        (supports.Active, emptySupportMessage.Active) = (girl != null, girl == null);
        // Returns only after both flags are set, so a card without a girl still switches to the
        // empty message.
        if (girl == null) return;
        trustSupportCharacter.Load(girl.id, 1);
        supportDescription.Value = Localize.I.Format("CharacterRelationCheckerDialogSupportDescription", girl.FullName);
    }
}
