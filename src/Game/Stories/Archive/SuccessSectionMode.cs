/*
 * Loads both lists of one training with two requests sent together, and shows them on separate
 * tabs. Show first resets the page, then fills each list with its UpdateList overload on success.
 * The chapter field remembers the latest training, both to drop late answers and to pass it to
 * OnClickPartner with the chosen partner.
 */
using Quorvin.Model.StoryListSuccess;

namespace Quorvin.Scene;

/// The scenes seen in a story training: its own, and those of the partners.
public sealed class SuccessSectionMode : Component
{
    [Layout] readonly Text title = null!;
    [Layout] readonly StoryCover cover = null!;
    [Layout] readonly TabController tab = null!;
    [Layout] readonly StoryLines fixedList = null!;
    [Layout] readonly ScrollView partnerList = null!;
    [Layout] readonly SuccessPartnerCharacterListItem partnerItem = null!;

    Chapter? chapter;

    public Action<Chapter, PartnerCharacter>? OnClickPartner { get; set; }

    public void Show(Chapter chapter)
    {
        this.chapter = chapter;
        title.Value = chapter.title;
        // Without a story in the master data, the lookup falls back to episode id 0.
        cover.Show(Master.Episode.Get(Master.SuccessStory.Get(chapter.id)?.prologueEpisodeId ?? 0));
        fixedList.Clear();
        tab.Object.Active = false;
        // Back to the first tab, since a training without partners hides the tabs and leaves no
        // way to switch.
        tab.SetTab(0);
        var (sections, partners) = (new SectionsTask(chapter.id), new PartnerCharactersTask(chapter.id));
        NetworkManager.I.Connect(new(sections, partners)
        {
            OnSuccess = () =>
            {
                // Another training may have been opened during the request; its page must not get
                // this answer.
                if (!this.Alive() || this.chapter != chapter) return;
                UpdateList(sections.Result?.sections ?? []);
                UpdateList(partners.Result?.partnerCharacters ?? []);
            },
        });
    }

    /// <summary>
    /// Numbers below 1 get no label.
    /// </summary>
    void UpdateList(List<Section> sections) =>
        fixedList.Show(sections, section => section.sectionNumber < 1 ? "" : Localize.I.Format("StorySectionNumber", section.sectionNumber));

    void UpdateList(List<PartnerCharacter> partners)
    {
        // Without partners, there is nothing to switch.
        tab.Object.Active = partners.Count > 0;
        partnerList.Content!.Object.DestroyChildren();
        foreach (var partner in partners.OrderByDescending(partner => Master.CharacterProfile.Get(partner.characterProfileId)?.priority ?? int.MinValue))
            partnerItem.Object.Copy<SuccessPartnerCharacterListItem>(partnerList.Content!.Object).Set(partner, () => OnClickPartner?.Invoke(chapter!, partner));
    }
}
