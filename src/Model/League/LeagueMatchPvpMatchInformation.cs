namespace Quorvin.Model;

public class LeagueMatchPvpMatchInformation
{
    public ulong opponentUserId;
    public int captainMasterId;
    public Uniform? uniform;
    public int youthRank;
    public bool willConsumeAct;
    public string schoolName = "";
    public int schoolSuffix;
    public int teamGradeScore;
    public int epithetId;

    /// The captain is shown as she is after her last awakening.
    public int[] GetNeedAssetCharacterIds() =>
        [.. new[] { captainMasterId, Manager.Master.Awakening.GetUpperLimitAwakeningCharacterId(captainMasterId) }.Distinct()];
}
