namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.NeoLogic.LuaData;

/// The bases, lit where a runner stands.
public sealed class BaseSituationDisplay : Component, NeoMatchUiGadget
{
    [Layout] readonly SceneObject first = null!, second = null!, third = null!;

    /// After a step the bases already tell its outcome, which is still to be played.
    public ReloadType ReloadType => ReloadType.Delay;

    public void Reload()
    {
        var core = Context.LogicCore;
        bool isOver = core.IsGameSet(); // whoever was left there goes home
        bool[] taken = [.. core.CurrentInning().ground.Bases().Select(runner => runner != null && !isOver)];
        (first.Active, second.Active, third.Active) = (taken[0], taken[1], taken[2]);
    }
}
