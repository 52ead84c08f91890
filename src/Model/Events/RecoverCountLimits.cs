namespace Quorvin.Model;

/// How often the tries at an event were restored.
public class RecoverCountLimits
{
    public uint total;
    public uint today;
}
