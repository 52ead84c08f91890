namespace Quorvin.Scene.MatchResult;

/// The same opponent once more.
public sealed class ButtonRematch : ButtonCommon
{
    MatchResultScene.Argument argument = null!;

    protected override void OnCreated() => button.OnOneClick(Rematch);

    public void Set(MatchResultScene.Argument argument)
    {
        this.argument = argument;
        Object.Active = !argument.RestoreGame && argument.Mode.OffersRematch(argument);
    }

    public void Rematch() => argument.Mode.Rematch(argument);
}
