namespace Quorvin.Scene;

/// Deepens the trust of everybody whose points reach, and says what has come of it.
public static class TrustDeepening
{
    public static void DeepenAll(Action done)
    {
        var paid = Player.CharacterProfiles.PaidSteps;
        var girls = paid.ConvertAll(paid => (paid.Girl, Player.CharacterProfiles.GetOrCreateByProfileId(paid.Girl).Step, (paid.Step.rank, paid.Step.level)));
        List<ApiTask> growths = [.. paid.Select(paid => new TrustGrowTask(paid.Girl, paid.Step.id, rankUp: paid.Step.rank > Player.CharacterProfiles.GetOrCreateByProfileId(paid.Girl).trustRank))];
        int before = Player.Team.StrengthWith();
        NetworkManager.I.Connect(new(growths)
        {
            OnSuccess = () =>
            {
                done();
                AudioManager.I.PlaySe(Sound.LevelUp);
                TrustDeepenedDialog.Open(new(girls, (before, Player.Team.StrengthWith())));
            },
        });
    }
}
