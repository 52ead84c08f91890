namespace Quorvin.Model.AssortmentOrderGacha;

/// The line-up that the player has put together to draw from.
public class AssortmentOrderCharacter
{
    public AssortmentMyOrder? myOrder;
    public List<AssortmentCharacterData>? characters;

    /// Who has joined already, by their profiles.
    public List<int> invited = [];
}
