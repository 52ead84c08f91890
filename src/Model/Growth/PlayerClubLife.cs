namespace Quorvin.Model;

public sealed class PlayerClubLife : IClubLife
{
    public static readonly IClubLife I = new PlayerClubLife();

    public bool IsPartner(Character girl) => girl.IsTrustCharacter();
    public bool IsInLineUp(Character girl) => girl.IsInOrder();
    public bool IsInDrill(Character girl) => girl.InDrill;
    public bool IsBound(Character girl) => girl.IsMemorialLinked || girl.IsInTrustNode();
    public bool IsAway(Character girl) => girl.IsInPractice();
}
