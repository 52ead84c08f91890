namespace Quorvin.Match.Game.Sequence;

using System.Collections;
using Quorvin.Match.Animation.NeoStage;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Ui;
using Quorvin.Match.NeoLogic.LuaData;
using Quorvin.Scene.MatchConfirmation;

/// Gives the player's orders to the scripts and shows their scenes.
public sealed class Dugout : Component
{
    /// Covers the displays while an order is given, but not its scenes, so that a tap continues them.
    [Layout] readonly SceneObject orderCover = null!;

    Sequence sequence = null!;
    Cutin cutIn = null!;
    int repeatedCalls;

    /// True while an order is being shown.
    public bool IsGiving => orderCover.Active;

    Data Data => sequence.Data;

    protected override void OnCreated() => (sequence, cutIn) = (Get<Sequence>()!, Get<Cutin>()!);

    /// Shows an order and gives it, even if the panel it was chosen from has closed. Other orders have to wait until then.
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
            using (sequence.Lock())
            {
                NeoMatchGadgetController.Play();        // its scene doesn't end with the cards it was chosen from
                yield return Carry(tactic, SceneOf(tactic));
            }
            Speed.Play(slow: true);
        }
        finally { orderCover.Active = false; }
    }

    /// The order counts even if the player closes the game during its scene.
    IEnumerator Carry(Tactics tactic, Libretto? scene)
    {
        Operate(tactic);
        OperationCostDisplay.See();
        if (scene != null) yield return sequence.Proceed(scene.Play());
        yield return sequence.Interludes.ShowTideBreaks();
        ShowOnField(tactic);
    }

    /// Replaces a player at once.
    public void Substitute(Tactics change, PlayerBase coming, PlayerBase leaving)
    {
        var game = Context.GameData!;
        bool isForOne = change.ToPitcher() || change.ToHitter();
        if (leaving.Position == Model.Position.Index.Pitcher && !change.ToPitcher())
            game.stopSetting.Pitchers.Foretold = SubstitutionCandidates.NextInField?.memberId;
        try { game.LogicCore.OperateTactics(change.Id, isForOne ? [coming.memberId] : [leaving.memberId, coming.memberId]); }
        catch (Exception e)
        {
            MatchGuard.Fail(e);
            return;
        }
        if (change.ToAllRunner())
        {
            game.Record.RefreshRunnerCache(leaving.memberId, coming.memberId);
            game.EnemyCalculator.RefreshRunnerCache(leaving.memberId, coming.memberId);
        }
        AtBatFromSimulator.ClearCache(keepBefore: true);      // the new batter's or pitcher's at-bat begins
        if (isForOne) game.OrderTally.Add(new(change.MasterTactic!, Context.AtBat) { Reliever = change.ToPitcher() ? coming.memberId : null });
        NeoMatchGadgetController.Reload(ReloadType.All);
        sequence.Figures.Reload();
        Welcome(change, coming);
    }

    /// Announces a girl from the bench by name.
    void Welcome(Tactics change, PlayerBase coming)
    {
        if (coming.PlayerCharacter is not { ProfileMaster: { } girl } card || change.MasterTactic is not { } order) return;
        sequence.Show(() => Context.Displays.Announcer?.SayNow(Localize.I.Format($"MatchFieldComesIn{order.groupId}", girl.FullName)));
        if (sequence.Ask(() => StageDirector.GetEntrance(order, card, sequence.CutInParent)) is { } scene) Run(Enter());

        IEnumerator Enter()
        {
            using (Speed.Hold())
            using (sequence.Lock()) yield return sequence.Proceed(scene.Play());
        }
    }

    /// The match is already stopped. An art that belongs to the pitch is shown with it.
    public IEnumerator GiveInDuel(Tactics tactic)
    {
        var scene = SceneOf(tactic);
        bool isArtAfterSteal = tactic.HasArt && tactic.IsAfterBaseStealTactics() && !tactic.CanSelectOther();
        if (scene == null || !isArtAfterSteal) return Carry(tactic, scene);
        Data.AfterBaseStealTacticArtSequence.Add(scene);
        return Carry(tactic, null);
    }

    Libretto? SceneOf(Tactics tactic) => sequence.Ask(() => cutIn.GetOrder(tactic));

    void Operate(Tactics tactic)
    {
        Note(tactic);
        if (tactic.IsAfterBaseStealTactics())
        {
            Data.RegisterCurrentTactic(tactic);
            return;
        }
        Context.LogicCore.Operate(tactic);
        NeoMatchGadgetController.Reload<NeoTideMeterDisplay>();
        sequence.Move(sequence.Figures.Reload);
        sequence.OperatePickOffThrow |= tactic.MasterTactic?.groupId == TacticGroup.PickOffThrow;
        Data.Count.IsWalkOrdered |= tactic.MasterTactic?.groupId == TacticGroup.IntentionalWalk;
    }

    /// Stores the order for this batter and for the result.
    public void Note(Tactics tactic)
    {
        if (tactic is not { IsLeftToBench: false, MasterTactic: { } order }) return;
        Data.GivenOrders.Add(order);
        var tally = Context.GameData!.OrderTally;
        tally.Add(new(order, Context.AtBat) { Promise = new AtBatOutlook().Of(tactic)?.Promise });
        MatchRestoreManager.StorePromises([.. tally.Calls.Select(call => call.Promise)]);
    }

    /// The same for an order from before the match broke off, as soon as the scripts have repeated it.
    /// <param name="now">The at-bat that the order was for.</param>
    public void NoteRepeated(IUsableAtBat now)
    {
        var (calls, tally) = (Context.LogicCore.Simulator!.Calls, Context.GameData!.OrderTally);
        foreach (var (id, member) in calls.Skip(repeatedCalls))
        {
            if (Master.Tactic.Get(id) is not { groupId: not TacticGroup.TrustPlayers } order) continue;
            var call = new OrderCall(order, now)
            {
                Reliever = order.groupId == TacticGroup.Relief ? member : null,
                Promise = MatchRestoreManager.LoadPromises().ElementAtOrDefault(tally.Calls.Count),
            };
            if (member != 0 && !call.IsChange) continue;        // pinch runners and fielders aren't counted
            if (member == 0) Data.GivenOrders.Add(order);
            tally.Add(call);
        }
        repeatedCalls = calls.Count;
    }

    /// Marks the orders for the next pitch.
    public void ShowWaitingOrders()
    {
        foreach (var order in Data.CurrentTacticDic.Values) ShowOnField(order);
    }

    void ShowOnField(Tactics tactic) => sequence.Move(() => sequence.Figures.SetCurrentTacticEffect(tactic));

    /// For matches that play themselves: gives orders with an art, until a random draw ends it or none is left.
    public IEnumerator GiveArts()
    {
        Speed.Play();
        while (ChooseArt() is { } tactic)
        {
            yield return Carry(tactic, SceneOf(tactic));
            if (!tactic.CanSelectOther()) yield break;
        }
    }

    Tactics? ChooseArt()
    {
        bool isTidal = Data.CurrentTide[0].CanOperateTidalTactics();
        var arts = LogicCore.GetValidTactics().FindAll(tactic => tactic is { HasArt: true, IsLeftToBench: false, Substitution: false, EnoughCost: true });
        if (arts.Count == 0 || World.Random.Next(2) == 0) return null;
        var chosen = arts[World.Random.Next(arts.Count)];
        chosen.Tidal = isTidal && chosen is { CanTidal: true, EnoughTidalCost: true } && World.Random.Next(2) == 0;
        return chosen;
    }
}
