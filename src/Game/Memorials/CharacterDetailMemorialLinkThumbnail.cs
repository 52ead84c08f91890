/*
 * Shows a link in one of three ways: waiting for a girl, linked and open to taps, or linked for
 * display only. All three go through the private Set, which first clears what an earlier use left
 * behind, so the thumbnail can be reused. The callers then add what their case needs, and so must
 * do it after that call.
 */
namespace Quorvin.Model;

/// A link: its kind, and the linked girl or photo. A tap explains its effect.
public sealed class CharacterDetailMemorialLinkThumbnail : Component
{
    const int Smile = 2;

    [Layout] readonly SceneObject frameStatus = null!, frameSkill = null!, framePosition = null!, framePhoto = null!, characterThumbnailObject = null!,
        lockObject = null!;
    [Layout] readonly MemberCard characterListItem = null!;
    [Layout] readonly Image characterImage = null!;
    [Layout] readonly RoundSdFace memberFace = null!;
    [Layout] readonly Text memberName = null!;
    [Layout] readonly Scene.MemorialPhotoFrame photoFrame = null!;
    [Layout] readonly Button selfButton = null!;

    /// <summary>
    /// Set only by SetLinking. Null in the other states, where the button is off as well.
    /// </summary>
    MemorialLink? memorialLink;

    protected override void OnCreated()
    {
        selfButton.OnOneClick(() =>
        {
            if (memorialLink != null) MemorialLinkDetailDialog.Open(memorialLink);
        });
    }

    /// <summary>
    /// Lights at most one of three frames; Unknown lights none, which links with a photo make use
    /// of.
    /// </summary>
    public void SetFrame(Master.MemorialLink.Type type)
    {
        frameStatus.Active = type == Master.MemorialLink.Type.Status;
        frameSkill.Active = type == Master.MemorialLink.Type.Skill;
        framePosition.Active = type == Master.MemorialLink.Type.Suitability;
    }

    /// Shows the girl for whom the link is meant, while none is linked.
    public void SetWaiting(Master.CharacterMemorialLink place, bool locked)
    {
        // Without master data for the kind, no frame is lit. The face and name follow after this
        // call because it hides and blanks them.
        Set(place.MemorialLinkMaster?.LinkType ?? Master.MemorialLink.Type.Unknown, null, locked);
        if (!place.IsMemberLink || place.Condition is not { } condition) return;
        memberFace.Load(condition.characterProfileId, Smile);
        memberName.Value = Manager.Master.CharacterProfile.Get(condition.characterProfileId)?.CardName ?? "";
    }

    public void SetLinking(MemorialLink link)
    {
        // Has to precede the two lines below, since it resets memorialLink and the button through
        // Set.
        SetCharacterOnly(link);
        memorialLink = link;
        selfButton.Interactable = true;
    }

    /// Shows only the linked girl, and ignores taps.
    public void SetCharacterOnly(MemorialLink link)
    {
        Set(link.LinkType, link.LinkCharacter, locked: false);
        if (!link.IsPhotoLink) return;
        // A photo link has a frame of its own, so the one that Set lit for its type is turned off
        // again.
        SetFrame(Master.MemorialLink.Type.Unknown);
        framePhoto.Active = true;
        // The frame for the kind stays even without a photo; only the picture inside is hidden.
        photoFrame.Object.Active = link.MemorialPhoto != null;
        if (link.MemorialPhoto is { } photo) photoFrame.Set(photo);
    }

    void Set(Master.MemorialLink.Type type, Character? character, bool locked)
    {
        SetFrame(type);
        framePhoto.Active = photoFrame.Object.Active = false;
        memorialLink = null;
        selfButton.Interactable = false;
        lockObject.Active = locked;
        memberFace.Object.Active = false;
        memberName.Value = "";
        characterThumbnailObject.Active = character != null;
        // The hidden card keeps its old picture, which doesn't matter until a girl is set again.
        if (character == null) return;
        (characterListItem.Rarity, characterListItem.Position) = (character.Rarity, character.MarkedPosition);
        characterImage.Picture = character.SkinCharacter?.GetCharacterListLargeSprite();
    }
}
