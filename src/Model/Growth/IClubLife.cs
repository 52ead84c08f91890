namespace Quorvin.Model;

/// Where a club needs its girls. The game asks the player's records, the server those that it keeps.
public interface IClubLife
{
    bool IsPartner(Character girl);
    bool IsInLineUp(Character girl);
    bool IsInDrill(Character girl);
    bool IsBound(Character girl);
    bool IsAway(Character girl);

    /// What keeps her from being used up for another one.
    Hold HoldOn(Character girl) =>
        girl.isHallOfFame ? Hold.HallOfFame
        : girl.favorite || IsPartner(girl) ? Hold.Locked
        : IsInLineUp(girl) ? Hold.LineUp
        : IsInDrill(girl) ? Hold.Drill
        : IsBound(girl) ? Hold.Bond
        : IsAway(girl) ? Hold.Away
        : Hold.None;
}
