/*
 * Ties a character card to the events from NeoMatchGadgetController and animates it when a batter
 * or pitcher has been replaced. The static methods read the current order from the simulator and
 * reach the cards through the controller. Both substitution methods compare that order with a
 * player whom the caller has to remember from before the change.
 */
namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Data;
using Quorvin.Match.Game.Ui;
using Quorvin.Match.NeoLogic.LuaData;
using Position = Quorvin.Model.Position;

/// The card of a player among the displays. It also announces when the scripts have changed a player.
public sealed class NeoCharacterDisplay : CharacterDisplay, NeoMatchUiGadget
{
    /// <summary>
    /// Explicit, so that the plain Reload call below reaches the inherited method instead of this
    /// one.
    /// </summary>
    void NeoMatchUiGadget.Reload()
    {
        Object.Active = !Context.Sequence!.DramaViewEnable;
        Reload();
    }

    public void OnStop() => ShowAttachment();
    public void OnPlay() => HideAttachment();

    /// A duel announces new players itself, so the change isn't announced again afterwards.
    public void OnDramaMode(bool on)
    {
        if (on) StopChangeAnimation();
        Object.Active = !on;
    }

    /// The next batter if the bench changes nothing.
    public static Character? RegisteredNextHitter(LogicCore logicCore)
    {
        var order = logicCore.Simulator!.OffenceTeam().order;
        // Null while the order has no batter, which callers have to expect.
        return order.Hitter() is { } hitter ? order.battingOrder.Fetch(order.battingOrder.GetNextIndex(hitter.battingOrder)) : null;
    }

    public static void PrepareNextHitter(LogicCore logicCore)
    {
        if (RegisteredNextHitter(logicCore) is not { } next) return;
        bool isAlly = logicCore.Simulator!.IsPlayerTurn();
        // Read from left to right: for an ally the cards in Player mode match, for an opponent
        // those in other modes.
        foreach (var display in NeoMatchGadgetController.Get<NeoCharacterDisplay>())
            if (display.DisplayViewMode == ViewMode.Player == isAlly) display.Prepare(new PlayerBase(next, !isAlly).PlayerCharacter);
    }

    public static void ShowHitterSubstitution(LogicCore logicCore, Character? registeredNextHitter, bool isAlly)
    {
        var order = OrderOf(logicCore, isAlly);
        if (registeredNextHitter == null || order.Hitter() is not { } hitter) return;
        // Nothing is announced if the registered batter came up as planned, or if the new one
        // isn't the pinch hitter, for example because the turn has simply moved on.
        if (hitter.id == registeredNextHitter.id || order.position.pinchHitter?.id != hitter.id) return;
        Announce(new(hitter, Position.Index.PinchHitter, registeredNextHitter, Position.Index.Bench, CharacterChange.SubstitutionType.Hitter, isAlly));
    }

    public static void ShowPitcherSubstitution(LogicCore logicCore, Character? previousPitcher, bool isAlly)
    {
        // The same id means that the pitcher has stayed.
        if (previousPitcher == null || OrderOf(logicCore, isAlly).Pitcher() is not { } pitcher || pitcher.id == previousPitcher.id) return;
        Announce(new(pitcher, (Position.Index)pitcher.position, previousPitcher, Position.Index.Bench, CharacterChange.SubstitutionType.Pitcher, isAlly));
    }

    static Order OrderOf(LogicCore logicCore, bool isAlly) => (isAlly ? logicCore.Simulator!.PlayerTeam() : logicCore.Simulator!.OpponentTeam()).order;

    static void Announce(CharacterChange.Argument change)
    {
        foreach (var display in NeoMatchGadgetController.Get<NeoCharacterDisplay>())
            if (display.DisplayViewMode == ViewMode.Player == change.IsAlly) display.StartChangeAnimation(change);
    }
}
