using Quorvin.Model.Master;
using Quorvin.TownMap.Data;

namespace Quorvin.TownMap;

/// The current positions of the girls in town, and the available errands.
public sealed class TownManager
{
    static readonly PerWorld<TownManager> Instance = new(() => new());

    readonly CharacterAllocator allocator = new();
    readonly Dictionary<int, List<CharacterAllocator.SpotCharacterData>> spots = [];
    IReadOnlyList<QuestStep>? steps;

    /// Returns the same list until a girl comes or goes.
    public static IReadOnlyList<CharacterAllocator.SpotCharacterData> GetSpotCharacterData(int spotId)
    {
        var (town, steps) = (Instance.Value, QuestOracle.GetNowStep());
        if (town.steps != steps) town.spots.Clear();
        town.steps = steps;
        if (!town.spots.TryGetValue(spotId, out var people)) town.spots[spotId] = people = town.allocator.GetSpotCharacterData(spotId, steps);
        return people;
    }

    public static IEnumerable<CharacterAllocator.SpotCharacterData> GetMobSerifs(int spotId, TimePeriod time) =>
        Instance.Value.allocator.GetMobSerifs(spotId, time, QuestOracle.GetNowStep());

    public static List<CharacterAllocator.SpotCharacterData> GetSpotCharacterDataByProfileId(int profileId, TimePeriod timePeriod) =>
        Instance.Value.allocator.GetSpotCharacterDataByProfileId(profileId, timePeriod);

    /// The most important girl at a place and those that belong to it: first with a visible errand, then with a line.
    public static CharacterAllocator.SpotCharacterData? GetVisitor(int spotId) =>
        RelationshipLibrary.GetChildren(spotId).OrderBy(way => way.Id != spotId).SelectMany(way => GetSpotCharacterData(way.Id))
            .Where(somebody => somebody.QuestStep is not { SecretStep: true })
            .MaxBy(somebody => somebody.QuestStep switch { { HighlightStep: true } => 2, not null => 1, _ => 0 });

    /// The available errands at a place and those that belong to it. Hidden ones are left out, and conversations come before games.
    public static IEnumerable<QuestStep> GetErrands(int spotId)
    {
        HashSet<int> places = [.. RelationshipLibrary.GetChildren(spotId).Select(way => way.Id)];
        return QuestOracle.GetNowStep().Where(step => !step.SecretStep && places.Contains(step.location))
            .OrderBy(step => step.EventType == QuestStep.QuestEventType.MiniGame);
    }

    /// The next girl with an errand, and when she comes, to that place or to any in town.
    public static (QuestStep Step, DateTime At)? GetNextErrand(int? spotId = null)
    {
        var steps = Player.Quest.InProgressQuest is { } quest ? quest.AllSteps : Player.Quest.StartQuests.SelectMany(quest => quest.StartSteps);
        var now = TimeManager.Now;
        return steps.Where(step => step is { SecretStep: false, TimeFixed: false, IsAppearing: true } && (spotId ?? step.location) == step.location)
            .Select(step => ((QuestStep Step, DateTime At)?)(step, CharacterAllocator.NextTime((TimePeriod)step.timePeriod, now)))
            .MinBy(next => next!.Value.At);
    }
}
