namespace Quorvin.Scene.MatchResult;

/// Returns to where the match was started.
public sealed class ButtonNext : ButtonCommon
{
    [Layout] readonly Text buttonNextText = null!;

    public void Set(MatchResultScene.Argument argument)
    {
        LeadsTo(() => NextMatch(argument));
        buttonNextText.Value = argument.RestoreGame ? Localize.I.Get("FooterHome") : argument.Mode.Next;
    }

    /// A resumed match doesn't know where it was started.
    public void NextMatch(MatchResultScene.Argument argument)
    {
        MatchConfirmationScene.GiveWay();
        if (argument.RestoreGame) MyPageScene.ChangeScene();
        else argument.Mode.GoOn(argument);
    }
}
