namespace Quorvin.Dirarorev;

/// One step of a drama.
public sealed class Program
{
    public Action<VMState, Program>? theCommand;

    /// Its number in the main program; synchronized steps have none.
    public int number = -1;

    /// The player is skipping: the command shows its final state at once.
    public bool isSkip;

    /// The script and the line of the step.
    public string Place { get; init; } = "";

    public void InvokeProgram(VMState state, bool skips)
    {
        isSkip = skips;
        CoreDebug.Place = Place;
        try { theCommand?.Invoke(state, this); }
        finally { CoreDebug.Place = ""; }
    }
}
