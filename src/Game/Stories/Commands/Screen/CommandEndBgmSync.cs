namespace Quorvin.Dirarorev;

/// Ends a drama that follows the music.
public sealed class CommandEndBgmSync : DramaCommand
{
    protected override void Register() => Add("endBgmSync", _ =>
    {
        CommandAllOff.ClearStage();
        Manager.InternalProcessEnd();
    });
}
