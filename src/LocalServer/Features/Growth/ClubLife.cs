namespace Quorvin.LocalServer;

/// Where a school needs its girls.
sealed class ClubLife(Save save) : IClubLife
{
    public bool IsPartner(Character girl) => Ties.IsFavourite(save, girl.id);
    public bool IsInLineUp(Character girl) => Ties.IsInTeam(save, girl.id);
    public bool IsInDrill(Character girl) => false;     // nobody drills yet
    public bool IsBound(Character girl) => Ties.IsSupporter(save, girl.id);
    public bool IsAway(Character girl) => Ties.IsAway(save, girl.id);
}
