namespace Quorvin.Model;

public class Apologies
{
    Queue<Apology>? queue;

    public List<Apology> apologies = [];

    /// Those that the player has not seen yet.
    public Queue<Apology> AsQueue => queue ??= new(apologies);

    public bool Has() => apologies.Count > 0;
}
