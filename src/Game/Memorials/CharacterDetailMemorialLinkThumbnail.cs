namespace Quorvin.Model;

/// A place for a bond: its kind, and who is bound or which photo is kept there. A tap tells what that gives.
public sealed class CharacterDetailMemorialLinkThumbnail : Component
{
    [Layout] readonly SceneObject frameStatus = null!, frameSkill = null!, framePosition = null!, framePhoto = null!, characterThumbnailObject = null!,
        lockObject = null!;
    [Layout] readonly MemberCard characterListItem = null!;
    [Layout] readonly Image characterImage = null!;
    [Layout] readonly Scene.MemorialPhotoFrame photoFrame = null!;
    [Layout] readonly Button selfButton = null!;

    MemorialLink? memorialLink;

    protected override void OnCreated()
    {
        selfButton.OnOneClick(() =>
        {
            if (memorialLink != null) MemorialLinkDetailDialog.Open(memorialLink);
        });
    }

    public void SetFrame(Master.MemorialLink.Type type)
    {
        frameStatus.Active = type == Master.MemorialLink.Type.Status;
        frameSkill.Active = type == Master.MemorialLink.Type.Skill;
        framePosition.Active = type == Master.MemorialLink.Type.Suitability;
    }

    public void SetLocked(Master.MemorialLink.Type type) => Set(type, null, locked: true);

    public void SetEmpty(Master.MemorialLink.Type type) => Set(type, null, locked: false);

    public void SetLinking(MemorialLink link)
    {
        SetCharacterOnly(link);
        memorialLink = link;
        selfButton.Interactable = true;
    }

    /// Who is bound, and no more: a tap does nothing.
    public void SetCharacterOnly(MemorialLink link)
    {
        Set(link.LinkType, link.LinkCharacter, locked: false);
        if (!link.IsPhotoLink) return;
        SetFrame(Master.MemorialLink.Type.Unknown);
        framePhoto.Active = true;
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
        characterThumbnailObject.Active = character != null;
        if (character == null) return;
        (characterListItem.Rarity, characterListItem.Position) = (character.Rarity, character.GetThumbnailPositionIndex());
        characterImage.Picture = character.SkinCharacter?.GetCharacterListLargeSprite();
    }
}
