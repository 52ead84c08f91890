using System.Numerics;
using Quorvin.Engine;
using Quorvin.Scene.OrderFormation.UI;

namespace Quorvin.Workbench;

/// The field and the bench of the first team, in a school with many cards. One girl is dragged in circles.
static class LineUpSheet
{
    const int Cards = 500;

    public static void Open()
    {
        Club.Found(Cards);

        var screen = Layouts.Get("Scene/OrderFormation");
        var canvas = LineUpStage.Open();
        screen.Find("dragLayer")!.Copy().Get<Canvas>()!.Camera = null;
        foreach (string view in (string[])["formationView", "benchMemberSideBar"]) screen.Find(view)!.Copy<PlacesView>(canvas).Reload();

        var dragged = canvas.Find("thirdIcon")!.Get<DragDropUnit>()!;
        dragged.PickUp();
        var world = World.Current;
        world.Callbacks.Add(() =>
        {
            var (sin, cos) = MathF.SinCos((float)world.Time * 3);
            dragged.Rect.ScreenPosition = new Vector2(382, 390) + 180 * new Vector2(cos, sin);
        });
    }
}
