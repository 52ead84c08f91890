namespace Quorvin.Model.Master;

[MasterTable("match_live_emotions")]
public class MatchLiveEmotion : MasterRecord
{
    /// Occasions that don't depend on the score. The lower numbers are occasions that do.
    public enum Occasion { Conceded = 6, Scored, AtBat, Pitch, OrderWorked, OrderFailed }

    public int groupId;
    public string speakers = "";    // profile ids; empty for everybody except the others
    public string others = "";      // profile ids of girls who would never say it
    public int fromInning;          // before this inning, it would be exaggerated
    public string message = "";

    public bool Suits(int profileId) => speakers == "" ? !Names(others, profileId) : Names(speakers, profileId);

    static bool Names(string profiles, int profileId) => profiles.Split(' ').Contains($"{profileId}");
}
