namespace Quorvin.Model;

/// The girl who was exchanged for scouting ties, and the remaining ties.
public class PointExchange
{
    public List<Character>? characters;
    public GachaConversion? conversion;
}
