namespace Quorvin.Model;

public class GachaVariationProbability
{
    public int id;
    public GachaFixCharacterProbability? normal;
    public GachaFixCharacterProbability? fix; // of the draw that is sure to bring a rare card
}
