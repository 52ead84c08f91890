namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.NeoLogic.LuaData;

/// The card of one side: who bats or pitches for it.
public sealed class NeoCharacterDisplay : Component, NeoMatchUiGadget
{
    public bool Tutorial { get; set; }

    /// Who follows the current batter if the bench changes nothing.
    public static Character? RegisteredNextHitter(LogicCore logicCore) => null;

    public static void ShowHitterSubstitution(LogicCore logicCore, Character? registeredNextHitter, bool isAlly) { }
    public static void ShowPitcherSubstitution(LogicCore logicCore, Character? previousPitcher, bool isAlly) { }
}
