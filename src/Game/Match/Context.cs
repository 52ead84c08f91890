namespace Quorvin.Match;

/// Where the running match and the records of past ones are to be found.
public static partial class Context
{
    /// A new tournament begins: only the records of the last one stay beside it.
    public static void DeleteOldRecordWhenEntry() { }
}
