namespace Quorvin.Network;

/// Asks whether the progress in the chapters is still kept the old way. The refusal 290006 says so.
public class MainMatchMigrateCheckTask() : ApiTask(Put, "/orivelle_stairs/chapters/check_and_migrate")
{
    public override float TimeoutSecond => 60;
}
