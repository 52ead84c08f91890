namespace Quorvin.LocalServer;

/// Ends a request without having changed anything. An endpoint that returns it instead keeps its changes: a wrong try counts.
public sealed class Refusal(Reason reason, int status = 400) : Exception($"{reason}")
{
    public Reason Reason => reason;
    public int Status => status;

    public static void Unless(bool condition, Reason reason)
    {
        if (!condition) throw new Refusal(reason);
    }
}
