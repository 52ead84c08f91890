namespace Quorvin.Model.AssortmentOrderGacha;

/// The card that was drawn.
public class AssortmentOrdersLottery
{
    public Character? character;
    public List<ScoutFreebie> freebies = [];
}
