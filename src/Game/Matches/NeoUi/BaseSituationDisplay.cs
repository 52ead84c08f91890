namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.NeoLogic.LuaData;

/// The bases, highlighted where a runner stands.
public sealed class BaseSituationDisplay : Component, NeoMatchUiGadget
{
    [Layout] readonly SceneObject first = null!, second = null!, third = null!;

    /// After a step, the data already contains its result, which hasn't been shown yet.
    public ReloadType ReloadType => ReloadType.Delay;

    public void Reload()
    {
        var core = Context.LogicCore;
        bool isOver = core.IsGameSet(); // after the match, the remaining runners leave the bases
        bool[] taken = [.. core.CurrentInning().ground.Bases().Select(runner => runner != null && !isOver)];
        (first.Active, second.Active, third.Active) = (taken[0], taken[1], taken[2]);
    }
}
