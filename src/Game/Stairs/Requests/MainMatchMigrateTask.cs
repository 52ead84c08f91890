namespace Quorvin.Network;

/// Brings the progress in the chapters to the new way, once.
public class MainMatchMigrateTask() : ApiTask(Put, "/orivelle_stairs/chapters/migrate")
{
    public override float TimeoutSecond => 120;
    protected override bool RetryEnabledDefault => false;
}
