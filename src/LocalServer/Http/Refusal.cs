namespace Quorvin.LocalServer;

/// Ends a request and discards its changes. An endpoint that returns it instead of throwing keeps the changes, for example to count a wrong try.
public sealed class Refusal(Reason reason, int status = 400) : Exception($"{reason}")
{
    public Reason Reason => reason;
    public int Status => status;

    public static void Unless(bool condition, Reason reason)
    {
        if (!condition) throw new Refusal(reason);
    }
}
