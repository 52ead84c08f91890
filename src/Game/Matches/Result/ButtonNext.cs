namespace Quorvin.Scene.MatchResult;

/// Leads back to where the match came from.
public sealed class ButtonNext : ButtonCommon
{
    [Layout] readonly Text buttonNextText = null!;
    [Layout] readonly ButtonFace face = null!;

    public void Set(MatchResultScene.Argument argument)
    {
        button.OnOneClick(() => NextMatch(argument));
        buttonNextText.Value = argument.RestoreGame ? Localize.I.Get("FooterHome") : argument.Mode.Next;
        // There is something better to do first.
        if (ButtonTeamImprove.IsAdvised(argument)) (button.OnEnter, face.Kind) = (false, "secondary");
    }

    /// A match that was broken off has forgotten where it came from.
    public void NextMatch(MatchResultScene.Argument argument)
    {
        if (argument.RestoreGame) MyPageScene.ChangeScene();
        else argument.Mode.GoOn(argument);
    }
}
