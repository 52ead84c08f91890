using Quorvin.Match;

namespace Quorvin.Scene.MatchResult;

/// After a defeat the way leads to the team.
public sealed class ButtonTeamImprove : ButtonCommon
{
    protected override void OnCreated() => button.OnOneClick(() => CharacterMenuScene.ChangeScene());

    public static bool IsOffered(MatchResultScene.Argument argument) => argument is { IsDefeat: true, RestoreGame: false } && argument.MatchType != MatchCommon.MatchType.Adventure;

    public void Set(MatchResultScene.Argument argument) => Object.Active = IsOffered(argument);
}
