/*
 * Names the kinds of effect that DrillEffect.ParseEffect tells apart, with Unknown as the default
 * value.
 */
namespace Quorvin.Model.Master;

public enum DrillEffectType { Unknown, Exp, InbornSkill, Skill, Potential, StatusEffort, OriginalSkill }
