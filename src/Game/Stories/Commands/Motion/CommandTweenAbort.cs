namespace Quorvin.Dirarorev;

/// Completes all movements of an object at once.
public sealed class CommandTweenAbort : DramaCommand
{
    protected override void Register() => Add("abortTween", arguments => CommonDef.FindObject(arguments.Target)?.CompleteTweens());
}
