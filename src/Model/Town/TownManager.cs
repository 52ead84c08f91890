using Quorvin.Model.Master;
using Quorvin.TownMap.Data;

namespace Quorvin.TownMap;

/// Who is where in town, and where errands begin.
public sealed class TownManager
{
    static readonly PerWorld<TownManager> Instance = new(() => new());

    readonly CharacterAllocator allocator = new();
    readonly Dictionary<int, List<CharacterAllocator.SpotCharacterData>> spots = [];
    IReadOnlyList<QuestStep>? steps;

    /// The same list until somebody comes or goes.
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

    /// Who is seen first at a place, or at one that belongs to it: whoever has an errand that isn't secret, then those who only talk.
    public static CharacterAllocator.SpotCharacterData? GetVisitor(int spotId) =>
        RelationshipLibrary.GetChildren(spotId).OrderBy(way => way.Id != spotId).SelectMany(way => GetSpotCharacterData(way.Id))
            .Where(somebody => somebody.QuestStep is not { SecretStep: true })
            .MaxBy(somebody => somebody.QuestStep switch { { HighlightStep: true } => 2, not null => 1, _ => 0 });

    /// The errands that begin or go on at a place now, or at one that belongs to it. Secrets aren't told, and who wants to talk comes before who wants to play.
    public static IEnumerable<QuestStep> GetErrands(int spotId)
    {
        HashSet<int> places = [.. RelationshipLibrary.GetChildren(spotId).Select(way => way.Id)];
        return QuestOracle.GetNowStep().Where(step => !step.SecretStep && places.Contains(step.location))
            .OrderBy(step => step.EventType == QuestStep.QuestEventType.MiniGame);
    }

    /// Who comes next with an errand, and when: to that place, or anywhere in town.
    public static (QuestStep Step, DateTime At)? GetNextErrand(int? spotId = null)
    {
        var steps = Player.Quest.InProgressQuest is { } quest ? quest.AllSteps : Player.Quest.StartQuests.SelectMany(quest => quest.StartSteps);
        var now = TimeManager.Now;
        return steps.Where(step => step is { SecretStep: false, TimeFixed: false, IsAppearing: true } && (spotId ?? step.location) == step.location)
            .Select(step => ((QuestStep Step, DateTime At)?)(step, CharacterAllocator.NextTime((TimePeriod)step.timePeriod, now))).MinBy(next => next!.Value.At);
    }
}
