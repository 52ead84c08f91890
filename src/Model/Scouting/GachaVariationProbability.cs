namespace Quorvin.Model;

public class GachaVariationProbability
{
    public int id;
    public GachaFixCharacterProbability? normal;
    public GachaFixCharacterProbability? fix; // for the guaranteed rare card
}
