namespace Quorvin.Scene;

/// Deepens the trust of everybody whose points reach, and says what has come of it.
public static class TrustDeepening
{
    public static void DeepenAll(Action done)
    {
        List<ApiTask> growths = [.. Player.CharacterProfiles.PaidLevels.Select(paid => new TrustGrowTask(paid.Girl, paid.Step.id, rankUp: false))];
        int girls = growths.Count, before = Player.Team.StrengthWith();
        NetworkManager.I.Connect(new(growths)
        {
            OnSuccess = () =>
            {
                done();
                AudioManager.I.PlaySe(Sound.LevelUp);
                string words = Localize.I.Format("TrustDeepened", girls);
                int now = Player.Team.StrengthWith();
                PassingNote.Show(now > before ? $"{words} {Localize.I.Format("TeamGrown", before, now)}" : words);
            },
        });
    }
}
