/*
 * Tells apart the nine kinds of team bonus, six of which ToBonusType derives from batting and
 * fielding groups.
 */
namespace Quorvin.Dialog.TeamSkillInformation;

public enum TeamSkillBonusType { BaseRank, ElementCount, Lead, Cleanup, Bottom, Pitcher, Infielder, Outfielder, CenterLine }
