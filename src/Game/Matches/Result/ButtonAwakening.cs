using Quorvin.Scene.CharacterTraining;

namespace Quorvin.Scene.MatchResult;

/// After a victory: how near the next awakening is, and what it still takes.
public sealed class ButtonAwakening : ButtonCommon
{
    [Layout] readonly Text words = null!;

    Character? girl;
    Action? goOn;

    protected override void OnCreated() => button.OnOneClick(() =>
    {
        CharacterMenuScene.WayBack = goOn;
        CharacterTrainingScene.ChangeScene(girl!.id, ViewModeName.Awakening);
    });

    public void Set(MatchResultScene.Argument argument)
    {
        goOn = () => argument.Mode.GoOn(argument);
        girl = argument is { IsVictory: true, RestoreGame: false, Mode.IsForClub: true } ? Player.Character.NextToAwake() : null;
        Object.Active = girl != null;
        if (girl?.Goal is not { } goal) return;
        words.Value = Localize.I.Format(goal.IsReached ? "CharacterMenuAwaken" : "MatchResultAwakening",
            girl.ProfileMaster?.CardName, goal.Held, goal.Needed);
    }
}
