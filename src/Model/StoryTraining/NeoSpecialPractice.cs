/*
 * Adds the turn and clear counts of a special practice to its partner, whose own values the base
 * class reads from the mode's "target" table.
 */
using Quorvin.Model;
using Quorvin.Scripting;

namespace Quorvin.SuccessCardGame;

/// The current special practice.
public sealed class NeoSpecialPractice(PartnerCharacterEncounter model, LuaObject mode) : NeoPracticePartner(model, mode.Child("target"))
{
    /// <summary>
    /// The table is fetched once, its counts on every access.
    /// </summary>
    readonly LuaObject cleared = mode.Child("clearCount");

    public override int SpecialTurnCount => mode.Int("specialTurnCount");
    public override int PowerClearCount => cleared.Int("power");
    public override int TechniqueClearCount => cleared.Int("technique");
    public override int SpeedClearCount => cleared.Int("speed");
}
