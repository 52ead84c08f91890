using Quorvin.LocalServer;
using Quorvin.Model.Master;
using Quorvin.Scene;
using Quorvin.TownMap.Data;

namespace Quorvin.Pack;

/// Checks that no errand is in a place that can't be reached, and that repeating an errand neither costs nor brings anything.
sealed partial class RuleCheck
{
    const string Town = "data/Map/Data";

    void CheckTown(GameContent content, Faults faults)
    {
        // Without the library of spots nothing can be compared, so the steps aren't checked
        // either.
        if (!sources.Has($"data/{TownMapSpotLibrary.Path}.json")) return;
        var spots = Library<TownMapSpotLibrary>(TownMapSpotLibrary.Path).townMapSpots.Select(spot => spot.id).ToHashSet();
        // Ordinary and limited ways count alike: a spot is reachable if either library has a way
        // with its id.
        var ways =
            Library<RelationshipLibrary>(RelationshipLibrary.Path).relationships
                .Concat(Library<LimitedRelationshipLibrary>(LimitedRelationshipLibrary.Path).relationships).Select(way => way.Id).ToHashSet();
        foreach (int spot in spots.Except(ways)) faults.Add($"data/{RelationshipLibrary.Path}.json", 1, $"no way leads to the spot {spot}");
        foreach (var line in Library<MobSerifLibrary>(MobSerifLibrary.Path).mobSerifs.Where(line => !spots.Contains(line.location)))
            faults.Add($"data/{MobSerifLibrary.Path}.json", 1, $"line {line.id} is said at the unknown spot {line.location}");

        foreach (var step in content.Table<QuestStep>())
        {
            // A Jizo step needs no girl, so its profile id isn't looked up.
            if (!step.JizoStep && content.Table<CharacterProfile>().Get(step.keyCharacterProfileId) == null)
                Fault<QuestStep>(step.id, $"there is no girl {step.keyCharacterProfileId}", faults);
            if (!spots.Contains(step.location)) Fault<QuestStep>(step.id, $"there is no spot {step.location}", faults);
            // The first step is exempt; each step after it must set worldTimeControl.
            if (!step.StartStep && !step.worldTimeControl)
                Fault<QuestStep>(step.id, "later steps hold the time (worldTimeControl), or players wait for most of an hour", faults);
            // An errand of three steps may have rewards, bonuses, required items or a stamina cost
            // in its third step alone.
            if (!step.FinishStep && (step.HasReward || step.ConditionBonuses.Count > 0 || step.RequireItems.Count > 0 || step.requireAct != 0))
                Fault<QuestStep>(step.id, "only the last step takes or gives anything", faults);
            if (step.requireAct != 0 && !step.DetailExist) Fault<QuestStep>(step.id, "what costs stamina says so in a QuestStepDetail", faults);
            if (step.positionId != 0) Fault<QuestStep>(step.id, "girls with the same positionId hide each other: write 0", faults);
        }
    }

    /// <summary>
    /// The path comes without the "data/" folder and the extension, as the Path constants of the
    /// libraries have it.
    /// </summary>
    T Library<T>(string path) where T : class => GameJson.Read<T>(sources.Text($"data/{path}.json"))!;
}
