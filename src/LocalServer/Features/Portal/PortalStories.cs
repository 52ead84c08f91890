/*
 * Builds the story lists of the portal from the cards that the school has ever had, the stories it
 * has read and its bonds. StoriesOf makes the entries of one girl, Stories yields the stories for
 * one group of cards, and Story sets state and reward. The summaries, the unread count and Read go
 * through StoriesOf too, so they agree on what is open. Read records the story in the save and
 * then gives the reward.
 */
using Quorvin.Model.Master;
using Character = Quorvin.Model.Master.Character;
using Skill = Quorvin.Model.Master.Skill;
using StoryState = Quorvin.Model.CharacterStory.Story.State;

namespace Quorvin.LocalServer;

/// The stories of the girls. They belong to cards, but stay unlocked when these leave the club.
sealed class PortalStories : Feature
{
    /// <summary>
    /// This object and the next are shared by all stories that bring the reward, so a change to one
    /// of them would show up in each of those stories.
    /// </summary>
    static readonly CharacterStory.Reward ForIntroduction = new() { giftableType = "PointResource::StarPiece", giftableId = 2, quantity = 20 };
    static readonly CharacterStory.Reward ForStory = new() { giftableType = "PointResource::Star", giftableId = 1, quantity = 15 };

    public PortalStories()
    {
        Get("/character_stories/profiles/profile_ids", c => new PortalProfiles
        {
            profileIds = [.. Profiles(c.Save).Select(id => new PortalProfiles.PortalProfileId { id = id })],
        });
        Get("/character_stories/profiles", c => new CharacterStoryProfileList { profiles = [.. Profiles(c.Save).Select(id => Summary(c.Save, id))] });
        Get("/character_stories/profiles/{0}/characters", c => StoriesOf(c.Save, c.Number(0)));
        Patch("/character_stories/stories/{0}", c => Read(c, c.Number(0)));
    }

    /// All girls who are or were in the club.
    static IEnumerable<int> Profiles(Save save) =>
        save.EverInClub.Select(Master.Character.Get).OfType<Character>().Where(card => !card.IsMaterial()).Select(card => card.characterProfileId)
            .Distinct().Order();

    /// <summary>
    /// Builds the full lists of each girl on every call, because states are not stored but follow
    /// from the save.
    /// </summary>
    public static int CountUnread(Save save) => Profiles(save).Sum(id => StoriesOf(save, id).NewCount());

    static CharacterStoryProfile Summary(Save save, int id) =>
        new() { id = (uint)id, characterProfileId = id, displayNew = StoriesOf(save, id).NewCount() > 0 };

    // A story that was read before brings no reward. A refusal would lead to the title.
    static ReadStory Read(Call c, int id)
    {
        // The request names only the story, not the girl, so the lists of all profiles are
        // searched. A girl who was never in the club has an empty list, so her stories aren't
        // found and are refused like locked ones.
        var story = Master.CharacterStoryCharacter.Select(chain => chain.profileId).Distinct()
            .SelectMany(profile => StoriesOf(c.Save, profile).characters).SelectMany(card => card.stories).FirstOrDefault(story => story.id == id);
        Refusal.Unless(story is { Locked: false }, Reason.NotPossible);
        if (story!.AlreadyRead) return new();
        // The state in the story was computed before this line. The next request for the same id
        // finds it as read and returns above without a reward.
        c.Save.ReadStories.Add(id);
        var reward = story.reward!;
        Rewards.Give(c, reward.giftableType, (int)reward.giftableId, (int)reward.quantity);
        return new() { reward = reward, user = Club.Settled(c) };
    }

    /// One entry for each series of awakenings, with the highest card that the school had.
    static CharacterStoryList StoriesOf(Save save, int profileId)
    {
        var had = save.EverInClub.Select(Master.Character.Get).OfType<Character>().Where(card => card.characterProfileId == profileId)
            .ToLookup(card => card.groupId);
        // Without this, the first meeting would be added below even for a girl of whom the school
        // never had a card.
        if (had.Count == 0) return new();
        // Any card of hers unlocks the first meeting.
        int first = Master.CharacterStoryCharacter.Of(profileId).FirstOrDefault()?.groupId ?? 0;
        // Awakened cards share a groupId, so a school that had rarities 1 and 3 of a group gets
        // one entry, with the card of rarity 3.
        var chains = had.Select(chain => chain.MaxBy(card => card.rarity)!).ToList();
        // If the school had only cards from her other groups, her first group is added with its
        // lowest card, just to carry the meeting.
        if (first != 0 && !had.Contains(first)) chains.Add(Master.Character.GetByGroupId(first).MinBy(card => card.rarity)!);
        return new()
        {
            characters = chains.ConvertAll(card => new CharacterStory
            {
                characterId = card.id,
                stories = [.. Stories(save, card, withMeeting: card.groupId == first, had: had.Contains(card.groupId))],
            }),
            extraStories =
            [
                .. Master.CharacterStoryExtraStory.Where(scene => scene.characterProfileId == profileId && ErrandBook.Keeps(save, scene))
                    .Select(scene => new CharacterExtraStory { id = scene.id }),
            ],
        };
    }

    static IEnumerable<CharacterStory.Story> Stories(Save save, Character reached, bool withMeeting, bool had)
    {
        var chain = Master.Character.GetByGroupId(reached.groupId);
        if (withMeeting) yield return Story(save, reached.firstTimeEncounterEpisodeId, open: true);
        // Looks at the whole group and not only at the card reached, so the worry of a lower or
        // higher card has its story too.
        var worries = chain.SelectMany(card => Master.CharacterSkill.GetByCharacterId(card.id)).Select(row => row.SkillMaster).OfType<Skill>();
        foreach (var worry in worries.Where(skill => skill.isWorry && skill.onLevelUpEpisodeId != 0).Distinct())
            yield return Story(save, worry.onLevelUpEpisodeId, IsSettled(save, reached.groupId, worry));
        // The rarity alone is not enough: in a group added only for the meeting, the lowest card
        // would pass the comparison with itself and open its own awakening story.
        foreach (var card in chain.Where(card => card.awakeningEpisodeId != 0))
            yield return Story(save, card.awakeningEpisodeId, had && reached.rarity >= card.rarity);
        foreach (var scene in Master.CharacterMemorialLink.GetByCharacterId(reached.id).SelectMany(place => place.LinkEpisodes))
            yield return Story(save, scene.episodeId, IsTied(save, scene));
    }

    // Stories that were read stay unlocked when a link is removed.
    static bool IsTied(Save save, CharacterMemorialLinkEpisode scene) => save.ReadStories.ids.Contains(scene.episodeId)
        || save.Bonds.memorialLinks?.Exists(bond => bond.characterMemorialLinkId == scene.characterMemorialLinkId && bond.level >= scene.level) == true;

    /// <summary>
    /// Being closed comes before being read: a read story whose condition no longer holds is sent
    /// as Revealed. Conditions that can lapse must therefore check the read stories themselves, as
    /// IsTied does.
    /// </summary>
    static CharacterStory.Story Story(Save save, int episode, bool open) => new()
    {
        id = episode,
        episodeId = (uint)episode,
        state = (int)(!open ? StoryState.Revealed : save.ReadStories.ids.Contains(episode) ? StoryState.Read : StoryState.Unread),
        reward = Master.Episode.Get(episode)!.IsIntroduction ? ForIntroduction : ForStory,
    };

    // Also recognizes girls whose drawback was removed before this was recorded.
    static bool IsSettled(Save save, int chain, Skill worry) => save.SettledWorries.ids.Contains(worry.id)
        || save.Cards.All.Concat(save.Reserve.All).Any(card => card.CharacterMaster?.groupId == chain
            && card.InbornSkills.Any(skill => skill.SkillMaster is { isWorry: false } known && known.skillTreeId == worry.skillTreeId));
}
