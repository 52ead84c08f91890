namespace Quorvin.Model;

/// What a draw has brought.
public class ScoutAnswer
{
    public User? user;
    public List<Item>? items; // the tickets of this kind that are left
    public List<Character> characters = [];
    public List<GachaMaterialCharacter> materials = [];
    public List<ScoutFreebie> freebies = [];
    public GachaConversion? conversion;
    public GachaVariation? variation;
}
