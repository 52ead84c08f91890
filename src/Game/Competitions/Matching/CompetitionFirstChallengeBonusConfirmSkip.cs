namespace Quorvin.Scene.Competition;

/// The tournament for which the player has turned off the warning about the first opponents' bonus.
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
