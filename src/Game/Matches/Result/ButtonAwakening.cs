using Quorvin.Scene.CharacterTraining;

namespace Quorvin.Scene.MatchResult;

/// After a victory: how near the next awakening is, and what it still takes. While that is days away, it names who can be trained now,
/// or where the club earns its budget.
public sealed class ButtonAwakening : ButtonCommon
{
    /// Budget that is missing. No crystals are ever so many.
    const int Far = 100_000;

    [Layout] readonly Text words = null!;

    Action? go;

    protected override void OnCreated() => LeadsTo(() => go?.Invoke());

    public void Set(MatchResultScene.Argument argument)
    {
        var girl = argument is { IsVictory: true, RestoreGame: false, Mode.IsForClub: true } ? Player.Character.NextToAwake() : null;
        Object.Active = girl != null;
        if (girl?.Goal is not { } goal) return;
        bool isFar = goal.Needed - goal.Held > Far;
        if (isFar && Player.Character.NextToTrain() is { } other) Offer(Localize.I.Format("CharacterMenuTrain", other.ProfileMaster?.CardName), other, null);
        else if (isFar && argument.Result?.gainClubBudget == 0)
        {
            words.Value = Localize.I.Get("MatchResultEarnBudget");
            go = () => SceneUtility.ChangeSceneByPath("match");
        }
        else Offer(Localize.I.Format(goal.IsReached ? "CharacterMenuAwaken" : "MatchResultAwakening", girl.ProfileMaster?.CardName, goal.Held, goal.Needed),
            girl, ViewModeName.Awakening);

        void Offer(string label, Character whom, string? view)
        {
            words.Value = label;
            go = () =>
            {
                CharacterMenuScene.WayBack = () => argument.Mode.GoOn(argument);
                CharacterTrainingScene.ChangeScene(whom.id, view);
            };
        }
    }
}
