namespace Quorvin.Dirarorev;

/// Sets the drawing order of sibling objects: later ones are in front.
public sealed class CommandOrder : DramaCommand
{
    protected override void Register() => Add("order", arguments =>
    {
        if (CommonDef.FindObject(arguments.Target) is { } target) target.SiblingIndex = arguments.Int("order");
    });
}
