namespace Quorvin.Model.Master;

[MasterTable("match_live_emotions")]
public class MatchLiveEmotion : MasterRecord
{
    /// What is called out whatever the score is. The groups before them go by that.
    public enum Occasion { Conceded = 6, Scored, AtBat, Pitch, OrderWorked, OrderFailed }

    public int groupId;
    public string speakers = "";    // profiles; none for everybody but the others
    public string others = "";      // who would never say it
    public int fromInning;          // before, it would be too much
    public string message = "";

    public bool Suits(int profileId) => speakers == "" ? !Names(others, profileId) : Names(speakers, profileId);

    static bool Names(string profiles, int profileId) => profiles.Split(' ').Contains($"{profileId}");
}
