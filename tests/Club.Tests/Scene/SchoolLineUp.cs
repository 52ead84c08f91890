using Quorvin.Scene.OrderFormation.Data;

namespace Quorvin.Scene;

static class SchoolLineUp
{
    /// The draft of the school's own screen, even while another screen is open above it.
    public static LineUpDraft Draft => World.Current.Scenes.Find<OrderFormationScene>()?.Draft ?? new();
}
