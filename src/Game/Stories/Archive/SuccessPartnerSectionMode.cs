/*
 * Fills a partner's page from data that the caller already has, without a request: title,
 * portrait, progress and the list of sections.
 */
using Quorvin.Characters;
using Quorvin.Model.StoryListSuccess;

namespace Quorvin.Scene;

/// The special practices with one girl.
public sealed class SuccessPartnerSectionMode : Component
{
    [Layout] readonly Text title = null!, characterName = null!, number = null!, numberDenom = null!;
    [Layout] readonly Portrait thumbnail = null!;
    [Layout] readonly StoryLines list = null!;

    public void Show(Chapter chapter, PartnerCharacter partner)
    {
        // The progress is split over two texts: with 2 of 5 sections unlocked, "2" and "/5".
        title.Value = chapter.title;
        (number.Value, numberDenom.Value) = ($"{partner.sections.Count(section => section.IsUnlocked())}", $"/{partner.sections.Count}");
        thumbnail.Person = PersonIds.Of(partner.characterProfileId);
        // A partner without a profile gets an empty name.
        characterName.Value = Master.CharacterProfile.Get(partner.characterProfileId)?.FullName ?? "";
        list.Show(partner.sections, section => Localize.I.Format("StoryListOrivelleSectionNumber", section.sectionNumber, section.level));
    }
}
