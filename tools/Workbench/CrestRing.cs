using System.Text;
using Quorvin.Engine;
using Quorvin.LocalServer;
using Quorvin.Manager;
using Quorvin.Model;
using Quorvin.Scene.OrderFormation.Data;
using Quorvin.Scene.OrderFormation.Data.Emblem;
using Quorvin.Scene.OrderFormation.Logic.Emblem;
using Quorvin.Scene.OrderFormation.UI.Emblem;
using R3;

namespace Quorvin.Workbench;

/// The ring of crests in a school of many cards.
static class CrestRing
{
    const int Cards = 1500;

    public static void Open()
    {
        CardSheet.ReadConstants();
        var start = GameJson.Read<NewPlayer>(Encoding.UTF8.GetString(ContentFiles.Read("server/newplayer.json")!))!;
        LineUpSheet.Fill(start, Cards);
        Player.Emblem.Set(new() { emblems = [.. Enumerable.Range(1, 12).Select(group => new Model.Emblem { groupId = group, rank = group % 3 + 1 })] });
        var canvas = Layouts.Parse("""<Canvas><Image picture="ui/backgrounds/sky" mode="cover" fillsWindow="true" /><Object name="place" at="24,92" size="716x608" /></Canvas>""").Copy();
        var view = Layouts.Get("Teams/EmblemSettingView").Copy<EmblemSettingView>(canvas.Find("place"));
        EmblemContext.EditingEmblemOrderAsObservable.Subscribe(_ =>
        {
            Context.ForgetStrengths();
            view.Reload();
        });
        EmblemContext.OrderController.Fill(EmblemOrderRecommendLogic.RecommendEmblems([]), true);
    }

    /// In every frame, one crest is taken up and put down again.
    public static void KeepDropping(World world) => world.Callbacks.Add(() =>
    {
        var order = EmblemContext.OrderController;
        var crest = order.Emblems[0];
        order.RemoveEmblem(crest.groupId);
        order.AddEmblem(crest);
    });
}
