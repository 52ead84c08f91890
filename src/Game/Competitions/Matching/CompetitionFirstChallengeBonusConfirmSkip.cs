namespace Quorvin.Scene.Competition;

/// The tournament for which the player doesn't want to hear of the first opponents' bonus again.
public static class CompetitionFirstChallengeBonusConfirmSkip
{
    const string PrefKey = "CompetitionFirstChallengeBonusConfirmSkipCompetitionId";

    /// 0 for none.
    public static int SkipCompetitionId
    {
        get => Preferences.GetInt(PrefKey);
        set
        {
            if (value == 0) Preferences.DeleteKey(PrefKey);
            else Preferences.SetInt(PrefKey, value);
            Preferences.Save();
        }
    }
}
