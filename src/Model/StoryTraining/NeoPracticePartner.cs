/*
 * Combines the fixed data of a partner with her state in the scripts, which is read from the Lua
 * table on every access.
 */
using Quorvin.Model;
using Quorvin.Scripting;

namespace Quorvin.SuccessCardGame;

/// A partner on the training ground.
public class NeoPracticePartner(PartnerCharacterEncounter model, LuaObject partner) : ISpecialPractice
{
    public PartnerCharacterEncounter Model => model;
    public int Intimacy => partner.Int("intimacy");
    public int RemainingTurnCount => partner.Int("remainingTurnCount");
    public int Level => partner.Int("currentlevel");
    /// <summary>
    /// Nil has a meaning of its own here, so it is tested before the value is read as a boolean.
    /// </summary>
    public TagStatus Tag => partner["onTag"].IsNil ? TagStatus.Nomal : partner.Bool("onTag") ? TagStatus.On : TagStatus.Off;

    /// <summary>
    /// An ordinary partner has no such counts; NeoSpecialPractice overrides these four.
    /// </summary>
    public virtual int SpecialTurnCount => 0;
    public virtual int PowerClearCount => 0;
    public virtual int TechniqueClearCount => 0;
    public virtual int SpeedClearCount => 0;
}
