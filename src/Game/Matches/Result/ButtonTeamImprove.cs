namespace Quorvin.Scene.MatchResult;

/// Without a victory the way leads to the team.
public sealed class ButtonTeamImprove : ButtonCommon
{
    protected override void OnCreated() => button.OnOneClick(() => CharacterMenuScene.ChangeScene());

    public static bool IsOffered(MatchResultScene.Argument argument) => argument is { IsVictory: false, RestoreGame: false, Mode.IsForClub: true };

    public void Set(MatchResultScene.Argument argument) => Object.Active = IsOffered(argument);
}
