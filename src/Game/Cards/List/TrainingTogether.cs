/*
 * Sends the training of each share together with a UserTask in one request, and on success reports
 * the growth of the team in a note.
 */
namespace Quorvin.Scene;

/// Trains all starters with one press.
public static class TrainingTogether
{
    const int MostNames = 5;

    public static void Train(TeamTraining together, Action done)
    {
        // Kept as a list because the same task objects are read again on success, when they hold
        // the quality of the response.
        List<CharactersLevelupTask> trainings =
        [
            .. together.Shares.Select(share => new CharactersLevelupTask(share.Girl.id, [], CharacterMaterialParam.Of(share.Supplies), share.Breaks.ToParam())),
        ];
        // Must be taken before the request, because the note compares it with the strength after
        // the training.
        int before = Player.Team.StrengthWith();
        NetworkManager.I.Connect(new((ApiTask[])[.. trainings, new UserTask()])
        {
            OnSuccess = () =>
            {
                AudioManager.I.PlaySe(Sound.LevelUp);
                string trained = Localize.I.Format("TeamTrained", together.NamesUpTo(MostNames));
                // Explains why the team has gained more than was predicted.
                int great = trainings.Count(training => training.ResponseLevelupQuality != LevelupQuality.Normal);
                if (great > 0) trained += $" {Localize.I.Format("TeamTrainedGreat", great)}";
                PassingNote.Show($"{trained} {Localize.I.Format("TeamGrown", before, Player.Team.StrengthWith())}");
                done();
            },
        });
    }
}
