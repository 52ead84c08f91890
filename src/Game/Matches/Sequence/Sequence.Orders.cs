namespace Quorvin.Match.Game.Sequence;

using System.Collections;
using Quorvin.Match.Animation.NeoStage;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Ui;

// Orders that the player gives while the match stands still.
public sealed partial class Sequence
{
    /// Lies over the displays while an order is given, but below its scenes: a tap goes on from these.
    [Layout] readonly SceneObject orderCover = null!;

    /// Shows an order and gives it, whatever becomes of the panel that it was chosen from. Until then nobody gives another.
    public void Give(Tactics tactic)
    {
        if (!orderCover.Active && tactic.EnoughCost) Run(MatchGuard.Run(Order(tactic)));
    }

    IEnumerator Order(Tactics tactic)
    {
        orderCover.Active = true;
        try
        {
            using (Speed.Hold())
            using (Lock()) yield return Carry(tactic, Ask(() => SceneOf(tactic)));
            Speed.Play(slow: true);
        }
        finally { orderCover.Active = false; }
    }

    /// Whoever closes the game during the scene has given the order all the same.
    IEnumerator Carry(Tactics tactic, Libretto? scene)
    {
        Operate(tactic);
        if (scene != null) yield return Proceed(scene.Play());
        yield return ShowTideBreaks();
        Move(() => Figures.SetCurrentTacticEffect(tactic));
    }

    /// Who has come in from the bench is called by her name.
    public void Welcome(Tactics change, PlayerBase coming)
    {
        if (coming.PlayerCharacter is not { ProfileMaster: { } girl } card || change.MasterTactic is not { } order) return;
        Show(() => Context.Displays.Announcer?.SayNow(Localize.I.Format("MatchFieldComesIn", girl.FullName, order.title)));
        if (Ask(() => StageDirector.GetEntrance(order, card, CutInParent)) is { } scene) Run(Enter());

        IEnumerator Enter()
        {
            using (Speed.Hold())
            using (Lock()) yield return Proceed(scene.Play());
        }
    }

    Libretto? SceneOf(Tactics tactic)
    {
        if (tactic.AvailableArtsCharacterIds.Length > 0) return ArtsFor(tactic) is { Length: > 0 } arts ? StageDirector.GetLibrettoTacticArts(arts, CutInParent) : null;
        bool isBrief = isOrderShown || HasShortBanners;
        isOrderShown = true;
        return StageDirector.GetLibrettoTactics(tactic, CutInParent, isBrief);
    }

    /// The match stands still already. An art that goes with the pitch waits for it.
    internal IEnumerator GiveInDuel(Tactics tactic)
    {
        var scene = Ask(() => SceneOf(tactic));
        bool isArtAfterSteal = tactic.AvailableArtsCharacterIds.Length > 0 && tactic.IsAfterBaseStealTactics() && !tactic.CanSelectOther();
        if (scene == null || !isArtAfterSteal) return Carry(tactic, scene);
        Data.AfterBaseStealTacticArtSequence.Add(scene);
        return Carry(tactic, null);
    }

    void Operate(Tactics tactic)
    {
        if (tactic.MasterTactic is { } order) Data.GivenOrders.Add(order);
        if (tactic.IsAfterBaseStealTactics())
        {
            Data.RegisterCurrentTactic(tactic);
            return;
        }
        LogicCore.Operate(tactic);
        NeoMatchGadgetController.Reload<NeoTideMeterDisplay>();
        Move(Figures.Reload);
        OperatePickOffThrow |= tactic.MasterTactic?.groupId == TacticGroup.PickOffThrow;
        Data.Count.IsWalkOrdered |= tactic.MasterTactic?.groupId == TacticGroup.IntentionalWalk;
    }
}
