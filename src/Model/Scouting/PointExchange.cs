namespace Quorvin.Model;

/// Who came for scout points, and what is left of them.
public class PointExchange
{
    public List<Character>? characters;
    public GachaConversion? conversion;
}
