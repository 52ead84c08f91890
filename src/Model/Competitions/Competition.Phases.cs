using Quorvin.Model.Master;

namespace Quorvin.Model;

// The stages: first regions, then areas, then the whole country. After the end, the points are counted.
public partial class Competition
{
    public DateTime GameStartAt => TimeUtil.FromUnixTime(StartAt);
    public DateTime GameEndAt => TimeUtil.FromUnixTime(EndAt);
    public DateTime AreaClassGameStartAt => TimeUtil.FromUnixTime(AreaClassStartAt);
    public DateTime NationalClassGameStartAt => TimeUtil.FromUnixTime(NationalClassStartAt);

    public string StartDateString => GetDateString(GameStartAt);
    public string EndDateString => EndAt == 0 ? "" : GetDateString(GameEndAt);
    public string AreaClassGameStartAtString => GetDateString(AreaClassGameStartAt);
    public string NationalClassGameStartAtString => GetDateString(NationalClassGameStartAt);

    public bool InHolding => EndAt > TimeManager.ClientTimeStamp;
    public bool InAggregating => !InHolding && !IsAggregated;
    public bool AreaGameStart => AreaClassStartAt <= TimeManager.ClientTimeStamp;
    public bool NationalGameStart => NationalClassStartAt <= TimeManager.ClientTimeStamp;

    /// The next class only opens with the next stage, so its points can't be reached yet.
    public bool PointMax => IsMost(Point);

    /// Matches can be exchanged until the day on which the next stage begins. From then on they count again.
    public bool MatchCountConvertible =>
        BeforeLastPhase && TimeManager.Now < TimeManager.BeginningOfLogicalDay(AreaGameStart ? NationalClassGameStartAt : AreaClassGameStartAt);

    /// Schools right below the last stage can challenge one that is in it.
    public bool CanBeChallenger => NationalGameStart && Status?.CompetitionClass is { } own
        && (own.RankingType == CompetitionRankingType.Area || own == Manager.Master.CompetitionClass.LastLocalClass(this));

    /// At this number of points, a school can only advance by beating one of those.
    public bool NeedsChallenge(int points) =>
        InHolding && CanBeChallenger && points == Manager.Master.CompetitionClass.GetNextClass(this)?.borderPoint - 1;

    public bool IsMost(int points) => BeforeLastPhase && NextPhaseClass is { } next && points >= next.borderPoint - 1;

    bool BeforeLastPhase => InHolding && !NationalGameStart;

    CompetitionClass? NextPhaseClass =>
        AreaGameStart ? Manager.Master.CompetitionClass.FirstNationalClass(this) : Manager.Master.CompetitionClass.FirstAreaClass(this);

    public static string GetDateString(DateTime time) => $"{time.Month}/{time.Day} {time.Hour}:{time.Minute:D2}";
}
