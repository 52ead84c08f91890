namespace Quorvin.Scene;

/// When the notes about the players open, and whether somebody has looked into them.
public static class CharacterProFileNoteCommon
{
    const int YouthRankThresholdDefault = 4;
    const string NewKey = "ProfileNoteNew";

    /// The rank of the school from which on they are open.
    public static int YouthRankThreshold => SharedConstants.I.characterProfileNote.youthRankLimit is >= 1 and var limit ? limit : YouthRankThresholdDefault;

    public static bool IsLocked() => (Player.User.User?.youthRank ?? 0) < YouthRankThreshold;

    public static bool IsNew() => !IsLocked() && Preferences.GetInt(NewKey) == 0;

    public static void SetNewDone()
    {
        Preferences.SetInt(NewKey, 1);
        Preferences.Save();
    }
}
