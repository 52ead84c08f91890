namespace Quorvin;

static class PairPlace
{
    public const string Name = "pairs";

    /// "pairs/5" opens the album with a girl who is chosen already. Pairs grow in drills, so both open together.
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => Places.Add(new(Name, path => BuddyAlbumScene.ChangeScene(path.Int(1) is { } id ? new(id) : null))
    {
        Rank = () => SharedConstants.I.drill.youthRankLimit,
    });
}
