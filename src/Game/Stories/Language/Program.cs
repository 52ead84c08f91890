namespace Quorvin.Dirarorev;

/// One step of a drama.
public sealed class Program
{
    public Action<VMState, Program>? theCommand;

    /// Its number in the main program; synchronised steps have none.
    public int number = -1;

    /// The player skips: the command shows its end at once.
    public bool isSkip;

    /// The script and line it comes from.
    public string Place { get; init; } = "";

    public void InvokeProgram(VMState state, bool skips)
    {
        isSkip = skips;
        CoreDebug.Place = Place;
        try { theCommand?.Invoke(state, this); }
        finally { CoreDebug.Place = ""; }
    }
}
