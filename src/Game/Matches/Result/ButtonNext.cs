namespace Quorvin.Scene.MatchResult;

/// Leads back to where the match came from.
public sealed class ButtonNext : ButtonCommon
{
    [Layout] readonly Text buttonNextText = null!;

    public void Set(MatchResultScene.Argument argument)
    {
        LeadsTo(() => NextMatch(argument));
        buttonNextText.Value = argument.RestoreGame ? Localize.I.Get("FooterHome") : argument.Mode.Next;
    }

    /// A match that was broken off has forgotten where it came from.
    public void NextMatch(MatchResultScene.Argument argument)
    {
        MatchConfirmationScene.GiveWay();
        if (argument.RestoreGame) MyPageScene.ChangeScene();
        else argument.Mode.GoOn(argument);
    }
}
