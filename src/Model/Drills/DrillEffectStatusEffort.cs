/*
 * Carries one StatusEffort effect of a drill: which value it concerns and afterValue, both passed
 * in at construction.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class DrillEffectStatusEffort(int statusType, int afterValue) : DrillEffectOrigin
{
    public override DrillEffectType Type => DrillEffectType.StatusEffort;
    public int StatusType => statusType;
    public int AfterValue => afterValue;
}
