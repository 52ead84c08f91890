namespace Quorvin.Scene;

/// When the notes about the players are unlocked, and whether the player has opened them.
public static class CharacterProFileNoteCommon
{
    const int YouthRankThresholdDefault = 4;
    const string NewKey = "ProfileNoteNew";

    /// The school rank that unlocks them.
    public static int YouthRankThreshold => SharedConstants.I.characterProfileNote.youthRankLimit is >= 1 and var limit ? limit : YouthRankThresholdDefault;

    public static bool IsLocked() => (Player.User.User?.youthRank ?? 0) < YouthRankThreshold;

    public static bool IsNew() => !IsLocked() && Preferences.GetInt(NewKey) == 0;

    public static void SetNewDone()
    {
        Preferences.SetInt(NewKey, 1);
        Preferences.Save();
    }
}
