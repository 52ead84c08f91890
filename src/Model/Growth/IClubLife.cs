namespace Quorvin.Model;

/// Where a club needs its girls. The game asks the player's records, the server those that it keeps. Each mode answers
/// its own line; what follows from them stands here for both.
public interface IClubLife
{
    bool IsPartner(Character girl);
    bool IsInTeam(Character girl);

    /// In the line-up of a story training. It does without her when she leaves.
    bool IsInTraining(Character girl);

    bool IsInDrill(Character girl);

    /// Lent to another card.
    bool IsBound(Character girl);

    /// A place on a trust board, given to her by the player.
    bool IsSupporter(Character girl);

    bool IsAway(Character girl);

    /// What keeps her from being used up for another one.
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

    /// She can go for good.
    bool MayLeave(Character girl) => !girl.favorite && !girl.isHallOfFame && !IsSupporter(girl) && MayRest(girl);
}
