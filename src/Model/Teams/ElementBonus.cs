namespace Quorvin.Model.TeamSkill;

/// A rank, with the element that has earned it.
public record struct ElementBonus(int Rank, Enum.Element Element)
{
    public static readonly ElementBonus NoneBonus = new(0, Enum.Element.None);
}
