namespace Quorvin;

static class PairPlace
{
    public const string Name = "pairs";

    /// "pairs/5" opens the album with this girl chosen. Pairs grow in drills, so both features open at the same rank.
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => Places.Add(new(Name, path => BuddyAlbumScene.ChangeScene(path.Int(1) is { } id ? new(id) : null))
    {
        Rank = () => SharedConstants.I.drill.youthRankLimit,
    });
}
