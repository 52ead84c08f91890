/*
 * Answers the questions of IClubLife for the player of this game by passing each one on to the
 * girl's own state, so that the shared conclusions there can be drawn.
 */
namespace Quorvin.Model;

public sealed class PlayerClubLife : IClubLife
{
    /// <summary>
    /// Typed as the interface because HoldOn, MayRest and MayLeave have their bodies there and
    /// can't be called through the class.
    /// </summary>
    public static readonly IClubLife I = new PlayerClubLife();

    public bool IsPartner(Character girl) => girl.IsTrustCharacter();
    public bool IsInTeam(Character girl) => girl.IsInTeamOrder();
    public bool IsInTraining(Character girl) => girl.IsInSuccessOrder();
    public bool IsInDrill(Character girl) => girl.InDrill;
    public bool IsBound(Character girl) => girl.IsMemorialLinked;
    public bool IsSupporter(Character girl) => girl.IsInTrustNode();
    public bool IsAway(Character girl) => girl.IsInPractice();
}
