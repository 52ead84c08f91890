namespace Quorvin.Model;

/// Tells which girls the club needs. The game implements it with the player's records, the server
/// with its own. Each mode has its own member; the conclusions are shared.
public interface IClubLife
{
    bool IsPartner(Character girl);
    bool IsInTeam(Character girl);

    /// In the line-up of a story training. If she leaves, her place stays empty.
    bool IsInTraining(Character girl);

    bool IsInDrill(Character girl);

    /// Linked to another card.
    bool IsBound(Character girl);

    /// The player has made her a supporter on a trust board.
    bool IsSupporter(Character girl);

    bool IsAway(Character girl);

    /// The reason why she can't be used up for another girl.
    Hold HoldOn(Character girl) =>
        girl.isHallOfFame ? Hold.HallOfFame
        : girl.favorite || IsPartner(girl) ? Hold.Locked
        : IsInTeam(girl) || IsInTraining(girl) ? Hold.LineUp
        : IsInDrill(girl) ? Hold.Drill
        : IsBound(girl) || IsSupporter(girl) ? Hold.Bond
        : IsAway(girl) ? Hold.Away
        : Hold.None;

    /// She can go to the reserve.
    bool MayRest(Character girl) => !IsPartner(girl) && !IsInTeam(girl) && !IsInDrill(girl) && !IsBound(girl) && !IsAway(girl);

    /// She can leave the school permanently.
    bool MayLeave(Character girl) => !girl.favorite && !girl.isHallOfFame && !IsSupporter(girl) && MayRest(girl);
}
