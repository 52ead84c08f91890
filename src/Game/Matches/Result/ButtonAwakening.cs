using Quorvin.Scene.CharacterTraining;

namespace Quorvin.Scene.MatchResult;

/// After a victory, while somebody is on the way to her awakening: what can be done now, which is to awaken or to train a girl,
/// or else where the club finds what her awakening still takes.
public sealed class ButtonAwakening : ButtonCommon
{
    [Layout] readonly Text words = null!;

    Action? go;

    protected override void OnCreated() => LeadsTo(() => go?.Invoke());

    public void Set(MatchResultScene.Argument argument)
    {
        var next = argument is { IsVictory: true, RestoreGame: false, Mode.IsForClub: true } ? Player.Character.NextToAwake() : null;
        // From the bench, too.
        var girl = next == null ? null : Player.Character.NextToTrain() ?? (next.NextStep == GrowthStep.Awakening ? next : null);
        Object.Active = girl != null || next?.Goal is { Share: < 1 } && argument.Result?.gainClubBudget == 0;
        if (girl == null)
        {
            if (next?.Goal is { } goal)
                words.Value = Localize.I.Format("MatchResultToAwaken", next.ProfileMaster?.firstName, goal.Thing, goal.Needed - goal.Held);
            go = () => SceneUtility.ChangeSceneByPath("match");
            return;
        }
        bool awakens = girl.NextStep == GrowthStep.Awakening;
        string step = girl.NextGrowth!.WordsFor(girl.ProfileMaster?.firstName);
        int gain = Player.Team.ToldGainBy(girl.NextGrowth!.After);
        words.Value = gain > 0 ? Localize.I.Format("MatchResultBestStep", step, gain) : step;
        go = () =>
        {
            SceneManager.I.ReturnBy(() => argument.Mode.GoOn(argument));
            CharacterTrainingScene.ChangeScene(girl.id, awakens ? ViewModeName.Awakening : null);
        };
    }
}
