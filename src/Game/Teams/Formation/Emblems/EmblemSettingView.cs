/*
 * Joins the list, the ring and the buttons to the crests of the draft. Reload reads everything
 * anew from the draft and the player's data, so it has to run after a change for the numbers and
 * buttons to be right. The buttons either fill the draft with a recommendation or send it to the
 * server; on success the screen goes back to the previous view.
 */
using Quorvin.Scene.OrderFormation.Data.Emblem;
using Quorvin.Scene.OrderFormation.Logic.Emblem;

namespace Quorvin.Scene.OrderFormation.UI.Emblem;

/// The list of crests and the ring, between which they can be dragged.
public sealed class EmblemSettingView : Component
{
    /// After these refusals, the player can continue to edit the ring.
    static readonly List<Reason> HandlingErrorCodes = [Reason.NotPossible];

    [Layout] readonly EmblemSettingList list = null!;
    [Layout] readonly EmblemOrderView orderView = null!;
    [Layout] readonly ScoreWithArrow evaluationView = null!;
    [Layout] readonly SceneObject hint = null!;
    [Layout] readonly Button autoPlacementButton = null!, submitButton = null!;

    EmblemOrderController Order => this.Draft.EmblemOrder;

    protected override void OnCreated()
    {
        // The recommendation is computed at the press, from the crests that lie on the ring then.
        autoPlacementButton.OnOneClick(() => Order.Fill(EmblemOrderRecommendLogic.RecommendEmblems(Order.Emblems), true));
        submitButton.OnOneClick(Save);
    }

    public void Reload()
    {
        list.GenerateItems(Player.Emblem.EmblemMasterGroups);
        orderView.Reload();
        evaluationView.Set(this.Draft.OriginStrength.Score.EmblemSkillScore, this.Draft.EditingStrength.Score.EmblemSkillScore);
        hint.Active = Order.Emblems.Count == 0;
        // Filling is offered only if it would bring more crests than there are now; a different
        // choice of the same number doesn't count.
        autoPlacementButton.OpenUnless(EmblemOrderRecommendLogic.RecommendEmblems(Order.Emblems).Count > Order.Emblems.Count ? null : "EmblemsNoneFits");
        // The saved crests count too, so that an emptied ring can be saved: 0 edited and 2 saved
        // gives 2. It is refused when both are empty.
        submitButton.OpenUnless(Order.Emblems.Count + Player.Emblem.EmblemOrder.Count > 0 ? null : "NothingChosenYet");
    }

    void Save()
    {
        // Sends the id of the master entry, which differs by shape, along with the position. Each
        // placed crest must therefore have an EmblemMaster.
        var order = Order.Emblems.Select(emblem => new EmblemSetTask.Emblem { emblem_id = emblem.EmblemMaster!.id, position = emblem.position });
        NetworkManager.I.Connect(new(new EmblemSetTask([.. order]))
        {
            OnSuccess = () =>
            {
                this.LineUpScreen?.ChangePrevView();
                this.LineUpScreen?.CelebrateRank();
            },
            OnError = error => NetworkManager.ShowApiErrorDialog(error, HandlingErrorCodes),
        });
    }
}
