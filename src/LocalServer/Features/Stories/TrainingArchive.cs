using Quorvin.Model.Master;
using Quorvin.Model.StoryListSuccess;

namespace Quorvin.LocalServer;

/// The dramas that have come up in settled training runs. One story is one chapter, whatever its difficulty.
sealed class TrainingArchive : Feature
{
    public TrainingArchive()
    {
        Get("/success_stories", c => new ChapterList
        {
            chapters = [.. Master.SuccessStory.ObjectList.DistinctBy(story => story.groupId).Select(story => Chapter(c, story)).OfType<Chapter>()],
        });
        Get("/success_stories/{0}/sections", c => new SectionList { sections = [.. Fixed(c, Seen(c, c.Number(0)))] });
        Get("/success_stories/{0}/partner_characters", c => new PartnerCharacterList { partnerCharacters = [.. Partners(c, Seen(c, c.Number(0)))] });
    }

    static Chapter? Chapter(Call c, SuccessStory story) => Seen(c, story.id) is { Count: > 0 } seen
        ? new() { id = story.id, title = story.title, characterProfileIds = [.. seen.SelectMany(c.Content.CastOf).Distinct()] }
        : null;

    static HashSet<int> Seen(Call c, int id) => Master.SuccessStory.Get(id) is { } chapter
        ? [.. Master.SuccessStory.GetStoriesByGroupId(chapter.groupId).SelectMany(story => DramasOf(c, story))]
        : throw new Refusal(Reason.NotPossible);

    // Older saves haven't written them down. But whoever has ended a story knows how it begins, and whoever has completed it all of its days.
    static IEnumerable<int> DramasOf(Call c, SuccessStory story)
    {
        if (c.Save.Training.stories.GetValueOrDefault(story.id) is not { } record) return [];
        IEnumerable<int> known = record.finishes == 0 ? record.dramas : record.dramas.Append(story.prologueEpisodeId);
        return record.completes == 0 ? known : known
            .Concat(c.Content.Table<TrainingDrama>().Where(drama => drama.storyId == story.id && drama.episodeId != 0).Select(drama => drama.episodeId))
            .Concat(Master.SuccessSection.GetByStoryId(story.id).Where(section => section.Match is { forceGameOver: true })
                .Select(section => section.Match!.afterWinEpisodeId));
    }

    /// Those of the story in their order, then those that may come up in any.
    static IEnumerable<Section> Fixed(Call c, HashSet<int> seen) =>
        from episode in Master.Episode.Where(episode => seen.Contains(episode.id) && episode.Category != Episode.EpisodeCategoryEnum.SpecialPractice)
        orderby episode.Category == Episode.EpisodeCategoryEnum.SuccessRandom, IsOfLastMatch(episode.id), episode.id % 10, episode.id
        select new Section { sectionNumber = NumberOf(c, episode.id), title = episode.title, state = (int)Section.State.Readable, episodeId = episode.id };

    // The ids end with the section, those about the last match with something else.
    static bool IsOfLastMatch(int episode) => episode / 10 % 10 == 2;

    // Only what has its own day in a section is counted.
    static int NumberOf(Call c, int episode) => c.Content.Table<TrainingDrama>().FirstOrDefault(drama => drama.episodeId == episode) is { } drama
        ? Master.SuccessSection.Get(Master.SuccessMonth.Get(drama.monthId)?.sectionId ?? 0)?.sectionNumber ?? 0 : 0;

    /// With a partner's first special practice that was passed, one sees how many more she has.
    static IEnumerable<PartnerCharacter> Partners(Call c, HashSet<int> seen) =>
        from partner in c.Content.Table<TrainingPartner>().ObjectList.DistinctBy(partner =>
            partner.profile)     // harder stories ask more of her, but tell the same
        let levels = Master.SuccessPartnerCharacterLevel.Where(level => level.partnerCharacterId == partner.partner
            && Master.Episode.Get(level.winEpisodeId) != null)
        where levels.Any(level => seen.Contains(level.winEpisodeId))
        select new PartnerCharacter
        {
            characterProfileId = partner.profile,
            sections =
            [
                .. levels.OrderBy(level => level.level).Select(level => new Section
                {
                    sectionNumber = 1, level = level.level, title = level.title, episodeId = level.winEpisodeId,
                    state = (int)(seen.Contains(level.winEpisodeId) ? Section.State.Readable : Section.State.Revealed),
                }),
            ],
        };
}
