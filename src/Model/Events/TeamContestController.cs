/*
 * Holds the player's one current contest and applies partial updates to it. Set must have stored a
 * contest first; until then, the other setters log an error and change nothing. They write
 * straight into the held object and don't pass through Set.
 */
namespace Quorvin.Model;

public class TeamContestController : PlayerModelController<TeamContest>
{
    public TeamContest? Current => Data;

    /// <summary>
    /// Null for the id of a contest other than the one held.
    /// </summary>
    public TeamContest? GetById(int teamContestId) => Data?.teamContestId == teamContestId ? Data : null;

    /// <summary>
    /// Null data or an id of 0 or less clears the contest, so a held one has a positive id.
    /// </summary>
    public override void Set(TeamContest? data, bool forceNotify = false) => base.Set(data?.teamContestId > 0 ? data : null, forceNotify);

    public void SetBattles(List<TeamContestBattle>? battles)
    {
        // Null becomes an empty list, which marks the battles as loaded. Battles without a table
        // row have a null order number and come first.
        if (Held("対戦項目の更新はできません") is { } held) held.ContestBattles = [.. (battles ?? []).OrderBy(battle => battle.MasterModel?.orderNumber)];
    }

    public void SetTotalProgressUpdatedAt(ulong updateAt)
    {
        if (Held("the time of its last change is left out") is { } held) held.totalProgressUpdatedAt = updateAt;
    }

    public void SetTotalPoints(List<TeamContestTotalPoint> totalPoints)
    {
        // Keeps the given list itself, not a copy.
        if (Held("its points are left out") is { } held) held.totalPoints = totalPoints;
    }

    public void SetRankAtEntry(int entryRank)
    {
        if (Held("the rank at its entry is left out") is { } held) held.YouthRankAtEntry = entryRank;
    }

    public void Entry(int teamId)
    {
        if (Held("nobody can enter") is { } held) held.teamId = teamId;
    }

    public void ReceiveReward()
    {
        if (Held("its reward is left out") is { } held) held.isReceived = true;
    }

    /// <summary>
    /// Returns the contest to change, or logs the refusal and returns null, which skips the
    /// caller's assignment.
    /// </summary>
    TeamContest? Held(string refusal)
    {
        if (Data == null) Log.Error($"There is no contest: {refusal}");
        return Data;
    }
}
