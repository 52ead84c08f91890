using Quorvin.Scene.OrderFormation.Data;
using Quorvin.Scene.OrderFormation.Data.Emblem;
using Quorvin.Scene.OrderFormation.Logic.Emblem;

namespace Quorvin.Scene.OrderFormation.UI.Emblem;

/// Where crests are dragged from the list onto the ring.
public sealed class EmblemSettingView : Component
{
    /// The server doesn't take the ring: the player can go on with it.
    static readonly List<int> HandlingErrorCodes = [10000];

    [Layout] readonly EmblemSettingList list = null!;
    [Layout] readonly EmblemOrderView orderView = null!;
    [Layout] readonly ScoreWithArrow evaluationView = null!;
    [Layout] readonly SceneObject hint = null!;
    [Layout] readonly Button autoPlacementButton = null!, submitButton = null!;

    protected override void OnCreated()
    {
        autoPlacementButton.OnOneClick(() => EmblemContext.OrderController.Fill(EmblemOrderRecommendLogic.RecommendEmblems(EmblemContext.EditingEmblemOrder), true));
        submitButton.OnOneClick(Save);
    }

    public void Reload()
    {
        list.GenerateItems(Player.Emblem.EmblemMasterGroups, true);
        orderView.Reload();
        evaluationView.Set(Context.OriginStrength.Score.EmblemSkillScore, Context.EditingStrength.Score.EmblemSkillScore);
        hint.Active = EmblemContext.EditingEmblemOrder.Count == 0;
    }

    static void Save()
    {
        var order = EmblemContext.EditingEmblemOrder.Select(emblem => new EmblemSetTask.Emblem { emblem_id = emblem.EmblemMaster!.id, position = emblem.position });
        NetworkManager.I.Connect(new(new EmblemSetTask([.. order]))
        {
            OnSuccess = () =>
            {
                OrderFormationScene.CurrentInstance?.ChangePrevView();
                OrderFormationScene.CurrentInstance?.CelebrateRank();
            },
            OnError = error => NetworkManager.ShowApiErrorDialog(error, HandlingErrorCodes),
        });
    }
}
