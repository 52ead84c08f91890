namespace Quorvin.Model;

/// The tables and constants of the game or of a server. Threads use those of the game, unless they answer a server request.
/// <param name="open">Opens a file below "content"; null when there is none.</param>
/// <param name="constants">Null for the game, which receives them from the server.</param>
public sealed class Rulebook(Func<string, Stream?> open, Func<Constants.Constants>? constants = null)
{
    static readonly Rulebook Game = new(ContentFiles.Open);
    static int places;

    [ThreadStatic] static Rulebook? consulted;

    readonly Lock making = new();
    Table?[] tables = new Table?[256];

    public static Rulebook Current => consulted ?? Game;

    public Func<string, Stream?> Open => open;
    public bool IsServer => constants != null;
    public Constants.Constants? Constants => constants?.Invoke();

    /// Makes the current thread use these rules until the returned object is disposed.
    public Consultation Consult() => new(this);

    /// Throws on the server, because the player's data and the time belong to the game.
    public static void DemandGame()
    {
        if (consulted != null) throw new InvalidOperationException("A server asked for what only the game knows");
    }

    public T Table<T>() where T : Table, new()
    {
        int place = Place<T>.Index;
        return place < tables.Length && tables[place] is { } known ? (T)known : Make<T>(place);
    }

    public void Reset()
    {
        foreach (var table in tables) table?.Clear();
    }

    T Make<T>(int place) where T : Table, new()
    {
        lock (making)
        {
            if (place >= tables.Length) Array.Resize(ref tables, place * 2);
            return (T)(tables[place] ??= new T { Book = this });
        }
    }

    static class Place<T>
    {
        public static readonly int Index = Interlocked.Increment(ref places) - 1;
    }

    public readonly ref struct Consultation
    {
        readonly Rulebook? before;

        internal Consultation(Rulebook book) => (before, consulted) = (consulted, book);

        public void Dispose() => consulted = before;
    }
}
