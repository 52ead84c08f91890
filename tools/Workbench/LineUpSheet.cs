using System.Numerics;
using System.Text;
using Quorvin.Engine;
using Quorvin.GUI;
using Quorvin.LocalServer;
using Quorvin.Manager;
using Quorvin.Model;
using Quorvin.Scene.OrderFormation.UI;

namespace Quorvin.Workbench;

/// The field and the bench of the first team, in a school of many cards. One girl is being dragged in circles.
static class LineUpSheet
{
    const int Cards = 500;

    /// Gives a new school so many cards, and takes it for the player's own.
    public static void Fill(NewPlayer start, int cards)
    {
        var rows = Manager.Master.Character.ObjectList;
        for (int i = start.characters.Count; i < cards; i++)
        {
            var card = rows[i % rows.Count].CreateCharacter(30);
            card.id = (ulong)i + 1;
            start.characters.Add(card);
        }
        Player.Character.Set(new() { characters = start.characters });
        Player.CharacterProfiles.Set(new() { characterProfiles = start.characterProfiles });
        Player.Team.Set(new() { order = start.order });
    }

    public static void Open()
    {
        CardSheet.ReadConstants();
        var start = GameJson.Read<NewPlayer>(Encoding.UTF8.GetString(ContentFiles.Read("server/newplayer.json")!))!;
        Fill(start, Cards);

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
