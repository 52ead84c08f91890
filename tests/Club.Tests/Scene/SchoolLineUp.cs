using Quorvin.Scene.OrderFormation.Data;

namespace Quorvin.Scene;

static class SchoolLineUp
{
    /// What is edited on the school's own screen, also while another one lies above it.
    public static LineUpDraft Draft => World.Current.Scenes.Find<OrderFormationScene>()?.Draft ?? new();
}
