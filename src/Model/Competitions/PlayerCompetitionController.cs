/*
 * Keeps the player's tournaments and tells when they have to be loaded again. The list and the
 * status have separate timestamps, and setting the matching property to true or false restarts or
 * ends that minute. Update merges a new list into the cached one, whose minute starts when
 * CacheExpActive is set to true, while UpdateCompetitionStatus restarts the minute of the status
 * itself.
 */
namespace Quorvin.Model;

/// The tournaments. The server's data is cached for a minute.
public class PlayerCompetitionController : PlayerModelController<PlayerCompetition>
{
    static readonly TimeSpan CacheLife = TimeSpan.FromMinutes(1);

    DateTime lastUpdatedTime, statusLastUpdatedTime;

    List<Competition> Competitions => Data?.Competitions ?? [];

    /// The player has never entered a tournament before.
    public bool FirstEntry { get; set; }

    /// <summary>
    /// A tournament stays current after its end until its points are counted. Null when all are
    /// final.
    /// </summary>
    public Competition? CurrentCompetition => Competitions.Find(competition => competition.InHolding || !competition.IsAggregated);

    /// The latest tournament with final results.
    public Competition? LastCompetition =>
        Competitions.Where(competition => competition is { InHolding: false, IsAggregated: true }).MaxBy(competition => competition.EndAt);

    public bool CompetitionExist => Competitions.Count > 0;

    public bool CacheExpActive
    {
        // Duration drops the sign, so a clock set back by a minute or more ends the cache too.
        // While points are being counted, the list never passes as fresh, so that the final result
        // is noticed.
        get => Data != null && (TimeManager.Now - lastUpdatedTime).Duration() < CacheLife && !Competitions.Exists(competition => competition.InAggregating);
        // The default date is the year 1, far more than a minute ago, so the next check fails.
        set => lastUpdatedTime = value ? TimeManager.Now : default;
    }

    public bool StatusCacheExpActive
    {
        get => (TimeManager.Now - statusLastUpdatedTime).Duration() < CacheLife;
        set => statusLastUpdatedTime = value ? TimeManager.Now : default;
    }

    public void CacheReset() => CacheExpActive = StatusCacheExpActive = false;

    /// <summary>
    /// StatusCacheExpActive doesn't look at Data, so its timestamp has to be reset together with
    /// the data.
    /// </summary>
    public override void Clear()
    {
        base.Clear();
        CacheReset();
    }

    public Competition? GetCompetitionById(int id) => Competitions.Find(competition => competition.Id == id);

    /// Keeps cached tournaments, unless they are over and missing in the new list.
    public void Update(PlayerCompetition newData)
    {
        if (Data == null)
        {
            Set(newData);
            return;
        }
        // Runs before the merge, so it goes by the cached end times.
        Data.Competitions.RemoveAll(held => !held.InHolding && !newData.Competitions.Exists(competition => competition.Id == held.Id));
        // Held objects are updated in place, because replacing one would lose its loaded status.
        foreach (var competition in newData.Competitions)
            if (GetCompetitionById(competition.Id) is { } held) held.Sync(competition);
            else Data.Competitions.Add(competition);
    }

    public void UpdateCompetitionStatus(int id, CompetitionStatus status)
    {
        // A status for an unknown tournament is dropped without restarting the minute.
        if (GetCompetitionById(id) is not { } competition) return;
        competition.Status = status;
        StatusCacheExpActive = true;
    }

    /// Whether the player's status may be outdated.
    public bool CheckStatueUpdatable(int competitionId) =>
        GetCompetitionById(competitionId) is { InAggregating: false, Entered: true } competition && (competition.Status == null || !StatusCacheExpActive);

    public bool CheckResultRewardReceivableCompetitionExist() =>
        Competitions.Exists(competition => competition.CanReceiveResultReward);
}
