namespace Quorvin.Dirarorev;

/// Brings the movements of an object to their ends.
public sealed class CommandTweenAbort : DramaCommand
{
    protected override void Register() => Add("abortTween", arguments => CommonDef.FindObject(arguments.Target)?.CompleteTweens());
}
