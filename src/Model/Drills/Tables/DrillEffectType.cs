namespace Quorvin.Model.Master;

public enum DrillEffectType { UnKnow, Exp, InbornSkill, Skill, Potential, StatusEffort, OriginalSkill }
