/*
 * Looks up in the save, by card id, what a girl is currently busy with, and stores nothing itself.
 * HoldOn comes from the interface, so callers that need it declare their variable as IClubLife.
 */
namespace Quorvin.LocalServer;

/// The activities that need the school's girls.
sealed class ClubLife(Save save) : IClubLife
{
    public bool IsPartner(Character girl) => save.Mypage.playerTrustedCharacterId == girl.id;
    public bool IsInTeam(Character girl) => save.Team.Characters.Exists(place => place.id == girl.id);
    public bool IsInTraining(Character girl) => save.TrainingOrders.Orders.Exists(order => order.Characters.Exists(place => place.id == girl.id));
    /// <summary>
    /// A drill that is planned but not started doesn't hold its girls.
    /// </summary>
    public bool IsInDrill(Character girl) =>
        save.Drills.fields.Exists(field => field.drill is { Started: true } drill && drill.userCharacterIds.Contains(girl.id));
    public bool IsBound(Character girl) => Bonds.IsLent(save, girl.id);
    public bool IsSupporter(Character girl) => save.Profiles.IsChosenSupporter(girl.id);
    /// <summary>
    /// With nobody away the left side is null, which equals no id.
    /// </summary>
    public bool IsAway(Character girl) => save.Sisters.away?.girl == girl.id;
}
