using Quorvin.Model.Master;
using Quorvin.Model.StoryListSuccess;

namespace Quorvin.LocalServer;

/// The dramas that have occurred in completed training runs. All difficulties of a story share one chapter.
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

    // Older saves don't contain the dramas. A player who has ended a story has seen its beginning, and one who has completed it has seen all fixed dramas.
    static IEnumerable<int> DramasOf(Call c, SuccessStory story)
    {
        if (c.Save.Training.stories.GetValueOrDefault(story.id) is not { } record) return [];
        IEnumerable<int> known = record.finishes == 0 ? record.dramas : record.dramas.Append(story.prologueEpisodeId);
        return record.completes == 0 ? known : known
            .Concat(c.Content.Table<TrainingDrama>().Where(drama => drama.storyId == story.id && drama.episodeId != 0).Select(drama => drama.episodeId))
            .Concat(Master.SuccessSection.GetByStoryId(story.id).Where(section => section.Match is { forceGameOver: true })
                .Select(section => section.Match!.afterWinEpisodeId));
    }

    /// The fixed dramas of the story in order, then the random ones.
    static IEnumerable<Section> Fixed(Call c, HashSet<int> seen) =>
        from episode in Master.Episode.Where(episode => seen.Contains(episode.id) && episode.Category != Episode.EpisodeCategoryEnum.SpecialPractice)
        orderby episode.Category == Episode.EpisodeCategoryEnum.SuccessRandom, IsOfLastMatch(episode.id), episode.id % 10, episode.id
        select new Section { sectionNumber = NumberOf(c, episode.id), title = episode.title, state = (int)Section.State.Readable, episodeId = episode.id };

    // The last digit of the id is the section. Dramas about the last match have a different digit.
    static bool IsOfLastMatch(int episode) => episode / 10 % 10 == 2;

    // Only the fixed dramas of a section are numbered.
    static int NumberOf(Call c, int episode) => c.Content.Table<TrainingDrama>().FirstOrDefault(drama => drama.episodeId == episode) is { } drama
        ? Master.SuccessSection.Get(Master.SuccessMonth.Get(drama.monthId)?.sectionId ?? 0)?.sectionNumber ?? 0 : 0;

    /// After the first completed special practice, the number of a partner's remaining ones is shown.
    static IEnumerable<PartnerCharacter> Partners(Call c, HashSet<int> seen) =>
        from partner in c.Content.Table<TrainingPartner>().ObjectList.DistinctBy(partner =>
            partner.profile)     // higher difficulties have higher goals, but the same dramas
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
