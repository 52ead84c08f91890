/*
 * Numbers form from 1 to 5; Character.FormInMatch turns Zone into 1 + 0.04 * 2 = 1.08.
 */
namespace Quorvin.Model.Enum;

public enum Condition
{
    None = -1,
    [EnumDescription("ConditionSlump")] Slump = 1,
    [EnumDescription("ConditionBad")] Bad,
    [EnumDescription("ConditionNormal")] Normal,
    [EnumDescription("ConditionGood")] Good,
    [EnumDescription("ConditionZone")] Zone,
}
