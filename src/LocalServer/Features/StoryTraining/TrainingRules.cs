/*
 * Builds the CardGameRules for a training run by copying rows from the master tables. Of takes the
 * plan, the start data and a seed, and gathers the cards, sections and partner levels that they
 * refer to. It converts the rows through Card, Section and Level, and Section uses Way for the
 * conditions of its match. Nothing is stored here, and the save isn't touched.
 */
using Quorvin.Model.Master;
using Special = Quorvin.Model.StoryStartResponse.SpecialDeckCard;

namespace Quorvin.LocalServer;

/// Copies the data that the scripts of a card game need from the tables.
public static class TrainingRules
{
    /// <summary>
    /// Ids can occur more than once in the start data, so they are made distinct before the lookup:
    /// a deck of 7, 7, 9 and a shop with 9 give one card 7 and one card 9. The id of the plan is
    /// also that of the story.
    /// </summary>
    public static CardGameRules Of(TrainingDeck plan, StoryStartResponse start, int seed) => new()
    {
        seed = seed,
        stacked = plan.stacked,
        landmarkCards = [.. plan.LandmarkCards],
        intimacyCurve = [.. Master.SuccessIntimacyCurve.Select(row => new CardGameRules.Intimacy { totalPoint = row.totalPoint, intimacy = row.intimacy })],
        cards = [.. start.normalDeckCards.Concat(start.shopCards).Select(card => card.id).Concat(plan.LandmarkCards).Distinct().Select(Card)],
        sections = [.. Master.SuccessSection.GetByStoryId(plan.id).Select(Section)],
        partnerLevels = [.. start.partnerCharacterEncounters.Select(partner => partner.id).Distinct()
            .SelectMany(Master.SuccessPartnerCharacterLevel.GetByCharacterId).Select(Level)],
    };

    public static CardGameRules.Card Card(int id)
    {
        // An unknown id throws, so a deck with a missing card fails while the rules are made and
        // not during the game.
        var row = Master.SuccessPlanningCard.Get(id) ?? throw new ArgumentException($"There is no practice card {id}", nameof(id));
        return new()
        {
            id = id, title = row.title, description = row.description, cardGroup = row.cardGroup, rarity = row.rarity, lifetime = row.lifetime,
            imageId = row.imageId,
            pricePointPower = row.pricePointPower, pricePointTechnique = row.pricePointTechnique, pricePointSpeed = row.pricePointSpeed,
            effects = [.. Master.SuccessPlanningCardEffect.GetByCardId(id)
                .Select(effect => new Special.Effect { positive = effect.positive, effect = effect.effect, value = effect.value })],
            conditions = [.. Master.SuccessPlanningCardCondition.GetByCardId(id)
                .Select(condition => new Special.Condition { condition = condition.condition, value = condition.value })],
        };
    }

    /// <summary>
    /// A section without a match gets null, which differs from a match whose condition group has no
    /// rows: that one gets an empty list. A missing landmark is null too.
    /// </summary>
    static CardGameRules.Section Section(SuccessSection section) => new()
    {
        id = section.id,
        sectionNumber = section.sectionNumber,
        months = [.. section.Months.Select(month => new CardGameRules.Month { id = month.id, month = month.month, turn = month.turn })],
        match = section.Match is { } match ? [.. Master.SuccessMatchCondition.GetByConditionGroup(match.conditionGroup).Select(Way)] : null,
        landmark = Master.SuccessLandmark.GetBySectionId(section.id) is { } landmark
            ? new() { landmark = landmark.landmark, imageId = landmark.imageId } : null,
    };

    /// <summary>
    /// Converts a single row: a match with three rows in its condition group gets three of these.
    /// </summary>
    static CardGameRules.WinCondition Way(SuccessMatchCondition way) => new()
    {
        requireTeamGradeScore = way.requireTeamGradeScore, requireBondsEvidencePower = way.requireBondsEvidencePower,
        requireBondsEvidenceSpeed = way.requireBondsEvidenceSpeed, requireBondsEvidenceTechnique = way.requireBondsEvidenceTechnique,
    };

    static CardGameRules.PartnerLevel Level(SuccessPartnerCharacterLevel level) => new()
    {
        partnerCharacterId = level.partnerCharacterId, level = level.level, requireIntimacy = level.requireIntimacy, specialTurnCount = level.specialTurnCount,
        targetPointPower = level.targetPointPower, targetPointTechnique = level.targetPointTechnique, targetPointSpeed = level.targetPointSpeed,
        winEpisodeId = level.winEpisodeId,
    };
}
