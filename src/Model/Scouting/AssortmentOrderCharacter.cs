namespace Quorvin.Model.AssortmentOrderGacha;

/// The player's dream nine.
public class AssortmentOrderCharacter
{
    public AssortmentMyOrder? myOrder;
    public List<AssortmentCharacterData>? characters;

    /// The profile ids of the girls who have joined already.
    public List<int> invited = [];
}
