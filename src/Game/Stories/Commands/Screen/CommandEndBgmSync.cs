namespace Quorvin.Dirarorev;

/// Ends a drama that is synchronized with the music.
public sealed class CommandEndBgmSync : DramaCommand
{
    protected override void Register() => Add("endBgmSync", _ =>
    {
        CommandAllOff.ClearStage();
        Manager.InternalProcessEnd();
    });
}
