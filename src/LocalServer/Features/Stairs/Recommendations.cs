/*
 * Answers which chapters are worth playing for one girl's profile. ChaptersFor lists story
 * chapters first, then a few that drop materials for her next awakening. The route removes
 * repeats, and Recommend adds the state of each chapter for this player.
 */
namespace Quorvin.LocalServer;

/// The chapters that suit a girl: those with a story about her, and two with materials for her next awakening.
sealed class Recommendations : Feature
{
    const int WithMaterials = 2;

    public Recommendations() =>
        Get("/orivelle_stairs/profiles/{0}/chapters/recommend_chapters", c => new CharacterRecommendEpisodeList
        {
            chapters = [.. ChaptersFor(c, c.Number(0)).Distinct().Select(id => Recommend(c, id))],
        });

    static IEnumerable<int> ChaptersFor(Call c, int profile)
    {
        var inStories = Master.OrivelleStairsStoryStage.Where(story => c.Content.CastOf(story.episodeId).Contains(profile)).Select(story => story.chapterId);
        // Her card with the most progress or, if there is none, her first.
        int card = c.Save.Cards.All.Where(card => card.CharacterProfileId == profile).OrderByDescending(card => card.Rarity).Select(card => card.characterId)
            .FirstOrDefault(Master.Character.FirstOrDefault(row => row.characterProfileId == profile)?.id ?? 0);
        // Without a next awakening the set is empty, so no drop matches and only the story
        // chapters remain.
        var materials = Master.Awakening.GetByBaseCharacterId(card) is { } next
            ? Master.AwakeningMaterialRequirement.GetByAwakeningId(next.id).Select(material => material.awakeningMaterialId).ToHashSet() : [];
        var withMaterials = c.Content.Table<Drop>().Where(drop => drop.giftableType == "Item::AwakeningMaterial" && materials.Contains(drop.giftableId))
            .Select(drop => Master.OrivelleStairsGameStage.Get(drop.stageId)?.chapterId ?? 0);
        // Distinct has to come before Take: drops in chapters 5, 5 and 7 give 5 and 7, not 5
        // alone. A chapter that is already among the stories still uses up one of the places.
        return inStories.Concat(withMaterials.Where(Stairs.IsMain).Distinct().Take(WithMaterials)).Where(Stairs.IsMain);
    }

    /// <summary>
    /// Locked chapters are recommended too, with their condition. They have no bonus, so
    /// bonusExpireAt is 0.
    /// </summary>
    static CharacterRecommendEpisode Recommend(Call c, int chapter) => new()
    {
        chapterId = chapter,
        unlocked = c.Save.Stair.chapters.ContainsKey(chapter),
        bonusExpireAt = ChapterBonuses.Of(c, chapter)?.expireAt ?? 0,
        unlockCondition = Stairs.ConditionOf(c, chapter),
    };
}
