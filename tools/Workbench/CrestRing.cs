/*
 * Founds a school of 1500 cards, opens the crest setting view over a line-up stage, and reloads
 * that view whenever the crest order reports a change. KeepDropping looks up the stage anew in
 * each frame, so Open has to come first.
 */
using Quorvin.Engine;
using Quorvin.Manager;
using Quorvin.Scene;
using Quorvin.Scene.OrderFormation.Logic.Emblem;
using Quorvin.Scene.OrderFormation.UI.Emblem;
using R3;

namespace Quorvin.Workbench;

/// The crest ring of a school with many cards.
static class CrestRing
{
    const int Cards = 1500;

    public static void Open()
    {
        Club.Found(Cards);
        // One crest for each of twelve groups, with ranks that go round: groups 1, 2 and 3 get
        // ranks 2, 3 and 1.
        Player.Emblem.Set(new() { emblems = [.. Enumerable.Range(1, 12).Select(group => new Model.Emblem { groupId = group, rank = group % 3 + 1 })] });
        var place = Layouts.Parse("""<Object at="24,92" size="716x608" />""").Copy(LineUpStage.Open());
        var view = Layouts.Get("Teams/EmblemSettingView").Copy<EmblemSettingView>(place);
        view.Draft.EmblemOrder.EmblemOrderAsObservable.Subscribe(_ =>
        {
            view.Draft.ForgetStrengths();
            view.Reload();
        });
        view.Draft.EmblemOrder.Fill(EmblemOrderRecommendLogic.RecommendEmblems([]), true);
    }

    /// Picks up and drops a crest in every frame.
    public static void KeepDropping(World world) => world.Callbacks.Add(() =>
    {
        var order = world.Scenes.Find<LineUpStage>()!.Draft.EmblemOrder;
        var crest = order.Emblems[0];
        order.RemoveEmblem(crest.groupId);
        order.AddEmblem(crest);
    });
}
