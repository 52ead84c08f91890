namespace Quorvin.Scene;

/// Trains everybody who starts, with one press.
public static class TrainingTogether
{
    public static void Train(TeamTraining together, Action done)
    {
        List<ApiTask> tasks =
        [
            .. together.Shares.Select(share => new CharactersLevelupTask(share.Girl.id, [], CharacterMaterialParam.Of(share.Supplies), share.Breaks.ToParam())),
            new UserTask(),
        ];
        int before = Player.Team.StrengthWith();
        NetworkManager.I.Connect(new(tasks)
        {
            OnSuccess = () =>
            {
                AudioManager.I.PlaySe(Sound.LevelUp);
                string trained = Localize.I.Format("TeamTrained", together.Shares.Count);
                PassingNote.Show($"{trained} {Localize.I.Format("TeamGrown", before, Player.Team.StrengthWith())}");
                done();
            },
        });
    }
}
