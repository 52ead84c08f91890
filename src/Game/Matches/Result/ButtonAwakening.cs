using Quorvin.Scene.CharacterTraining;

namespace Quorvin.Scene.MatchResult;

/// After a win: the best way to make the team stronger at once. That is an awakening or training for one girl, or otherwise more
/// trust for all.
public sealed class ButtonAwakening : ButtonCommon
{
    [Layout] readonly Text words = null!;

    Action? go;

    protected override void OnCreated() => LeadsTo(() => go?.Invoke());

    public void Set(MatchResultScene.Argument argument)
    {
        bool isOffered = argument is { IsVictory: true, RestoreGame: false, Mode.IsForClub: true };
        var next = isOffered ? Player.Character.NextToAwake() : null;
        // Includes the bench. A free new member comes before everything that has a price.
        var girl = next == null || MyPage.ScoutButton.FreePlace != null ? null
            : Player.Character.NextToTrain() ?? (next.NextStep == GrowthStep.Awakening ? next : null);
        int trust = isOffered && girl == null ? Player.CharacterProfiles.ToldGainByDeepening : 0;
        Object.Active = girl != null || trust > 0;
        if (girl == null)
        {
            words.Value = Localize.I.Format("MatchResultBestStep", Localize.I.Get("TrustDetailTitleBoth"), trust);
            go = () => TrustDeepening.DeepenAll(() => Set(argument));
            return;
        }
        bool awakens = girl.NextStep == GrowthStep.Awakening;
        string step = girl.NextGrowth!.WordsWithPrice(girl.ProfileMaster?.firstName);
        int gain = Player.Team.ToldGainBy(girl.NextGrowth!.After);
        words.Value = gain > 0 ? Localize.I.Format("MatchResultBestStep", step, gain) : step;
        go = () =>
        {
            SceneManager.I.ReturnBy(() => argument.Mode.GoOn(argument));
            CharacterTrainingScene.ChangeScene(girl.id, awakens ? ViewModeName.Awakening : null);
        };
    }
}
