/*
 * Finds the mission sheet of a girl in a list of pairs. The first pair for a profile wins, so a
 * second one for the same girl has no effect.
 */
namespace Quorvin.Scene.Mission;

/// Maps missions to girls.
public sealed class CharacterMissionLibrary : DataLibrary<CharacterMissionLibrary>, IDataLibrary
{
    public static string Path => "Mission/Data/CharacterMissionLibrary";

    public List<CharacterMissionPair> characterMissionPairs = [];

    /// 0 when there is none.
    public int GetMissionSheetId(int profileId) => characterMissionPairs.Find(pair => pair.characterProfileId == profileId)?.missionSheetId ?? 0;

    public sealed class CharacterMissionPair
    {
        public int characterProfileId;
        public int missionSheetId;
    }
}
