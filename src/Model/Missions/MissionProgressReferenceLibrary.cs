/*
 * Maps a mission type to one of two numbers in a character profile, the trust level or the trust
 * rank. MissionStep.Progress asks Any first and calls GetProgress only for a listed type, so the 0
 * for an unlisted type doesn't hide the server's count.
 */
namespace Quorvin.Scene.Mission;

/// The kinds of missions whose progress is calculated from the player's own records.
public sealed class MissionProgressReferenceLibrary : DataLibrary<MissionProgressReferenceLibrary>, IDataLibrary
{
    public enum ProgressType { CharacterTrustRank, CharacterTrustLevel }

    public static string Path => "Mission/Data/MissionProgressReferenceLibrary";

    public List<MissionProgress> missionProgresses = [];

    public bool Any(string missionType) => Find(missionType) != null;

    /// <param name="targetId">The girl of the mission.</param>
    public int GetProgress(string missionType, int targetId)
    {
        if (Find(missionType) is not { } entry) return 0;
        // A listed type whose target has no profile gives 1, not 0.
        if (Player.CharacterProfiles.GetByProfileId(targetId) is not { } profile) return 1;
        return entry.progressType == ProgressType.CharacterTrustLevel ? profile.trustLevel : profile.trustRank;
    }

    /// <summary>
    /// If two entries have the same type, the first in the list wins.
    /// </summary>
    MissionProgress? Find(string missionType) => missionProgresses.Find(entry => entry.missionType == missionType);

    public sealed class MissionProgress
    {
        public string missionType = "";
        public ProgressType progressType;
    }
}
