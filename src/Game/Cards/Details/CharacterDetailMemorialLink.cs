/*
 * Fills the page of a card's memorial links: a row of thumbnails and up to three summaries of
 * their effects. Set rebuilds the thumbnails from the slots that the master data lists for the
 * card, then appends the photo links. Links that hold a character or a photo are afterwards
 * grouped by type for the summaries.
 */
using System.Numerics;

namespace Quorvin.Scene;

/// A card's links, and their combined effect.
public sealed class CharacterDetailMemorialLink : Component, ICharacterDetailComponent
{
    [Layout] readonly CharacterDetailMemorialLinkThumbnail memorialLinkThumbnailTemplate = null!;
    [Layout] readonly SceneObject memorialLinkThumbnailRoot = null!, notLinkedObject = null!;
    [Layout] readonly ScrollView effects = null!;
    [Layout] readonly LinkEffectStatusComponent totalLinkEffectStatus = null!;
    [Layout] readonly LinkEffectSkillComponent totalLinkEffectSkill = null!;
    [Layout] readonly LinkEffectPositionComponent totalLinkEffectPosition = null!;

    public void Set(ICharacter character)
    {
        List<MemorialLink> links = [.. character.MemorialLinks];
        memorialLinkThumbnailRoot.DestroyChildren();
        foreach (var slot in Master.CharacterMemorialLink.GetByCharacterId(character.CharacterId))
        {
            // A slot may have no link yet, and Find then gives null. That case counts as locked
            // below, while an unlocked link without a character is shown as waiting and open.
            var link = links.Find(link => link.characterMemorialLinkId == slot.id);
            if (link is { IsLock: false, LinkCharacter: not null }) AddThumbnail().SetLinking(link);
            else AddThumbnail().SetWaiting(slot, locked: link is not { IsLock: false });
        }
        // Photos are taken from the card's links and not from the slots, so they follow after the
        // slots.
        foreach (var photo in links.Where(link => link.MemorialPhoto != null)) AddThumbnail().SetLinking(photo);

        // Slots that still wait for a partner are left out, so a card with nothing but open slots
        // shows the notice for no links.
        List<MemorialLink> bound = links.FindAll(link => link.IsPhotoLink || link.LinkCharacter != null);
        notLinkedObject.Active = bound.Count == 0;
        SetTotalLinkEffect(totalLinkEffectStatus, Of(Model.Master.MemorialLink.Type.Status), totalLinkEffectStatus.Set);
        SetTotalLinkEffect(totalLinkEffectSkill, Of(Model.Master.MemorialLink.Type.Skill), totalLinkEffectSkill.Set);
        SetTotalLinkEffect(totalLinkEffectPosition, Of(Model.Master.MemorialLink.Type.Suitability), totalLinkEffectPosition.Set);
        // Undoes the scrolling done for the previous card.
        effects.NormalizedPosition = Vector2.One;

        List<MemorialLink> Of(Model.Master.MemorialLink.Type type) => bound.FindAll(link => link.LinkType == type);
    }

    CharacterDetailMemorialLinkThumbnail AddThumbnail() =>
        memorialLinkThumbnailTemplate.Object.Copy<CharacterDetailMemorialLinkThumbnail>(memorialLinkThumbnailRoot);

    /// <summary>
    /// Hides a summary without links and skips its fill, so the fill methods never receive an empty
    /// list from here.
    /// </summary>
    static void SetTotalLinkEffect(Component effect, List<MemorialLink> links, Action<IReadOnlyList<MemorialLink>> fill)
    {
        effect.Object.Active = links.Count > 0;
        if (links.Count > 0) fill(links);
    }
}
