namespace Quorvin.Dirarorev;

/// Adds a line to the backlog.
public sealed class CommandLog : DramaCommand
{
    protected override void Register() =>
        Add("logSet", arguments => Manager.EnqueueLog($"<color=green>{TextFormater.FormatText(arguments.Text("text"))}</color>"));
}
