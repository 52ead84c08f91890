namespace Quorvin.Model.Master;

/// The two kinds of skills on a girl's trust board.
public enum SkillNodeType { CharacterSkill, CaptainSkill }
