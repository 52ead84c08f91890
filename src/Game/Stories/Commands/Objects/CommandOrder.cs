namespace Quorvin.Dirarorev;

/// Later ones among the children of an object lie in front.
public sealed class CommandOrder : DramaCommand
{
    protected override void Register() => Add("order", arguments =>
    {
        if (CommonDef.FindObject(arguments.Target) is { } target) target.SiblingIndex = arguments.Int("order");
    });
}
