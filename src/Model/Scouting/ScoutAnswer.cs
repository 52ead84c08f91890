namespace Quorvin.Model;

/// The results of a draw.
public class ScoutAnswer
{
    public User? user;
    public List<Item>? items; // the remaining tickets of this kind
    public List<Character> characters = [];
    public List<GachaMaterialCharacter> materials = [];
    public List<ScoutFreebie> freebies = [];
    public GachaConversion? conversion;
    public GachaVariation? variation;
}
