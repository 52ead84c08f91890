/*
 * Checks the tables behind training runs: effects and conditions of practice cards, score limits
 * of matches, categories of scenes, and the cards in decks. These are values that refer to an
 * enum, a rank or another table by name or number, which the tables themselves can't enforce. The
 * parts don't depend on each other. Faults go to the row of the table, except those of decks,
 * which are searched for in their source file.
 */
using Quorvin.LocalServer;
using Quorvin.Model;
using Quorvin.Model.Master;

namespace Quorvin.Pack;

sealed partial class RuleCheck
{
    /// <summary>
    /// The value of a Discard effect that allows its card to have NoTurnElapsed.
    /// </summary>
    const int LeavesTheGame = 2;
    const string TrainingScenes = "EpisodeScript/training/";

    // The scripts ignore unknown conditions.
    static readonly HashSet<string> CardConditions = [.. System.Enum.GetNames<SuccessCardConditionEnum>()];

    void CheckTraining(GameContent content, Faults faults)
    {
        // Grouped by card, because whether NoTurnElapsed is allowed depends on the other effects
        // of the same card. With a Discard of 1 beside it, it is still a fault; with 2 it passes.
        var effects = content.Table<SuccessPlanningCardEffect>().ToLookup(row => row.planningCardId);
        foreach (var row in effects.SelectMany(card => card))
            if (row.Effect == SuccessCardEffectEnum.UnknownEffect) Fault<SuccessPlanningCardEffect>(row.id, $"there is no effect '{row.effect}'", faults);
            else if (row.Effect == SuccessCardEffectEnum.NoTurnElapsed
                && !effects[row.planningCardId].Any(other => other is { Effect: SuccessCardEffectEnum.Discard, value: LeavesTheGame }))
                Fault<SuccessPlanningCardEffect>(row.id, "a card that comes back must take its day, or a run might never end", faults);
        // Upper and lower case count: a condition must be spelled just like the enum's name.
        foreach (var row in content.Table<SuccessPlanningCardCondition>())
            if (!CardConditions.Contains(row.condition)) Fault<SuccessPlanningCardCondition>(row.id, $"there is no condition '{row.condition}'", faults);

        // Players compare ranks, so a limit within a rank would look like a mistake.
        var ranks = content.Table<TeamGradeScore>().Select(rank => rank.minimumGradeScore).ToHashSet();
        // The limit must equal a minimum. If ranks begin at 100 and 200, then 150 is reported.
        foreach (var row in content.Table<SuccessMatchCondition>())
            if (!ranks.Contains(row.requireTeamGradeScore)) Fault<SuccessMatchCondition>(row.id, $"no rank begins at {row.requireTeamGradeScore}", faults);

        // The folder of the script decides what is a training scene; its category is then checked
        // against that.
        foreach (var scene in content.Table<Episode>().Where(scene => scene.scriptName.StartsWith(TrainingScenes, StringComparison.Ordinal)))
            if (scene.Category is not (Episode.EpisodeCategoryEnum.SuccessStory or Episode.EpisodeCategoryEnum.SuccessRandom
                or Episode.EpisodeCategoryEnum.SpecialPractice))
                Fault<Episode>(scene.id, $"training runs have no scenes of the category '{scene.episodeCategory}'", faults);

        const string decks = "server/training-decks.csv";
        // The line break in the searched text keeps deck 7 from matching inside "17,". The match
        // then begins at the end of the line before, hence the + 1. A card that a deck holds twice
        // is reported once.
        foreach (var deck in content.Table<TrainingDeck>())
            foreach (int card in deck.AllCards.Distinct().Where(card => content.Table<Model.Master.SuccessPlanningCard>().Get(card) == null))
                faults.Add(decks, LineOf(decks, $"\n{deck.id},") + 1, $"there is no practice card {card}");
    }
}
