using Quorvin.Match;

namespace Quorvin.Scene.MatchResult;

/// Leads back to where the match came from.
public sealed class ButtonNext : ButtonCommon
{
    public void Set(MatchResultScene.Argument argument) => button.OnOneClick(() => NextMatch(argument));

    public void NextMatch(MatchResultScene.Argument argument)
    {
        if (argument is { RestoreGame: false, MatchType: MatchCommon.MatchType.Main }) NextStage.Open();
        else MyPageScene.ChangeScene();
    }
}
