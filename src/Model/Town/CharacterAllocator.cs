using Quorvin.Model.Master;
using Quorvin.Scene;
using Quorvin.TownMap.Data;
using Quorvin.Utility;

namespace Quorvin.TownMap;

/// Places the girls in town, with a new distribution each day.
public sealed class CharacterAllocator
{
    public const int MaxCountInOneSpot = 5;
    public const int MinutesOfPeriod = 10;

    public static readonly IReadOnlyList<TimePeriod> AllTimePeriod = Enum.GetValues<TimePeriod>();

    static readonly CryptedStore.BackUpKit Backup = new("TownMap.Backup", "TownMapCharacterData");

    // Kept in memory, so that it stays the same for the day even if it can't be saved.
    CharacterAllocatorData? allocatorData;

    /// A day in town lasts one hour.
    public static TimePeriod CurrentTimePeriod => HeldTime ?? (TimePeriod)(TimeManager.Now.Minute / MinutesOfPeriod);

    /// Minutes until the next time of day, unless an errand fixes the time.
    public static int? MinutesLeft => HeldTime is null ? MinutesOfPeriod - TimeManager.Now.Minute % MinutesOfPeriod : null;

    /// An errand can fix the time. This doesn't apply to the step that sets it.
    static TimePeriod? HeldTime =>
        Player.Quest.InProgressQuest?.AllSteps.FirstOrDefault(step => step.worldTimeControl
            && step.RequireFlags.All(flag => flag.TimePeriodFlag || flag.Valid)) is { } step
            ? (TimePeriod)step.timePeriod
            : null;

    /// By the player's own clock, as on the home screen and the map of the year.
    public static TimePeriod TimeAtHome => TimeManager.Now.Hour switch
    {
        < 5 => TimePeriod.AfterSchool,
        < 10 => TimePeriod.Morning,
        < 14 => TimePeriod.LunchBreak,
        14 => TimePeriod.BeforePractice,
        < 17 => TimePeriod.InPractice,
        < 19 => TimePeriod.AfterPractice,
        _ => TimePeriod.AfterSchool,
    };

    /// When that time of day begins again.
    public static DateTime NextTime(TimePeriod time, DateTime now)
    {
        int minutes = (int)time * MinutesOfPeriod - now.Minute;
        return now.AddMinutes(minutes > 0 ? minutes : minutes + 60);
    }

    /// Today's distribution.
    public CharacterAllocatorData AllocatorData
    {
        get
        {
            allocatorData ??= CryptedStore.LoadBackup<CharacterAllocatorData>(Backup);
            if (allocatorData is { TimeOut: false }) return allocatorData;
            allocatorData = new()
            {
                EndAt = TimeManager.ToGameDate(TimeManager.Now),
                AllocatorData = [.. AllTimePeriod.Select(time => new CharacterAllocatorTimePeriodData
                {
                    TimePeriod = time, SpotDataList = CreateAllocatorDataFixTime(time),
                })],
            };
            CryptedStore.SaveBackup(allocatorData, Backup);
            return allocatorData;
        }
    }

    /// Temporary places are filled first. Girls of the player's club have priority over others, most of all in the club room.
    static List<CharacterAllocatorSpotData> CreateAllocatorDataFixTime(TimePeriod timePeriod)
    {
        var lines = MobSerifLibrary.GetByTimePeriod(timePeriod).ToArray();
        World.Current.Random.Shuffle(lines);
        int home = SpotEachTimePeriodLibrary.SpotAt(timePeriod);
        var club = Player.Character.Characters.Select(card => card.CharacterProfileId).ToHashSet();
        List<MobSerif> placed = [];
        foreach (var line in lines.OrderBy(line => !line.IsLimited).ThenBy(line => !club.Contains(line.profileId)).ThenBy(line => line.location != home))
        {
            var there = placed.FindAll(other => other.location == line.location);
            if (there.Count < MaxCountInOneSpot && !placed.Exists(other => other.profileId == line.profileId)
                && !there.Exists(other => line.positionId != 0 && other.positionId == line.positionId)) placed.Add(line);
        }
        return [.. placed.GroupBy(line => line.location)
            .Select(spot => new CharacterAllocatorSpotData { SpotId = spot.Key, CharacterIds = [.. spot.Select(line => line.id)] })];
    }

    /// The girls at a place now. A girl with an errand doesn't appear elsewhere.
    public List<SpotCharacterData> GetSpotCharacterData(int spotId, IReadOnlyList<QuestStep> questSteps)
    {
        List<SpotCharacterData> errands =
        [
            .. questSteps.Where(step => step.location == spotId)
                .GroupBy(step => step.keyCharacterProfileId).Select(girl => girl.MaxBy(step => step.questId)!)
                .GroupBy(step => step.positionId == 0 ? -step.id : step.positionId).Select(position => new SpotCharacterData(position.First())),
        ];
        return [.. GetMobSerifs(spotId, CurrentTimePeriod, questSteps).Take(MaxCountInOneSpot - errands.Count), .. errands];
    }

    /// Girls who only have a line to say.
    public IEnumerable<SpotCharacterData> GetMobSerifs(int spotId, TimePeriod time, IReadOnlyList<QuestStep> questSteps) =>
        AllocatorData.GetByTime(time).GetBySpot(spotId).CharacterIds.Select(MobSerifLibrary.GetById).OfType<MobSerif>()
            .Where(line => !questSteps.Any(step => step.keyCharacterProfileId == line.profileId)).Select(line => new SpotCharacterData(line));

    /// Where a girl can be met at that time: with the current errand, with the oldest available one of each place, or by chance.
    public List<SpotCharacterData> GetSpotCharacterDataByProfileId(int profileId, TimePeriod timePeriod)
    {
        bool IsThen(QuestStep step) => step.timePeriod == (int)timePeriod;
        List<QuestStep> steps;
        if (Player.Quest.InProgressQuest is { } quest) steps = [.. quest.AllSteps.Where(step => step.IsAppearing && IsThen(step))];
        else
        {
            steps = [.. Player.Quest.StartQuests.SelectMany(quest => quest.StartSteps)];
            if (steps.Exists(step => step is { IsAppearing: true, HighlightStep: true } && (IsThen(step) || step.worldTimeControl)))
                steps.RemoveAll(step => !step.HighlightStep && !step.SingleStep);
        }
        return
        [
            .. steps.Where(step => step.keyCharacterProfileId == profileId && step.Valid
                && (IsThen(step) || step is { worldTimeControl: true, StartStep: true }))
                .GroupBy(step => step.location).Select(place => new SpotCharacterData(place.MinBy(step => step.questId)!)),
            .. AllocatorData.GetByTime(timePeriod).SpotDataList.SelectMany(spot => spot.CharacterIds).Select(MobSerifLibrary.GetById).OfType<MobSerif>()
                .Where(line => line.profileId == profileId).Select(line => new SpotCharacterData(line)),
        ];
    }

    /// A girl at a place in town, with an errand or with a line.
    public sealed class SpotCharacterData
    {
        public SpotCharacterData(QuestStep step) => QuestStep = step;
        public SpotCharacterData(MobSerif line) => MobSerif = line;

        public QuestStep? QuestStep { get; }
        public MobSerif? MobSerif { get; }

        /// Her data after a line that she says only once.
        public Func<SpotCharacterData>? Afterwards { get; init; }

        /// She speaks at once.
        public bool IsEager { get; init; }

        public int ProfileId => QuestStep?.keyCharacterProfileId ?? MobSerif!.profileId;
        public int PositionId => QuestStep?.positionId ?? MobSerif!.positionId;
        public int Motion => QuestStep?.motion ?? MobSerif!.motion;
        public int Costume => QuestStep?.costumeId ?? MobSerif!.costume;
        public TownMapSpotData? SpotData => QuestStep?.SpotData ?? MobSerif?.SpotData;
    }
}
