namespace Quorvin.Scene.OrderFormation.UI;

/// The parts of the line-up's screen.
public enum ViewType
{
    Formation,
    PitcherRelief,
    BattingOrder,
    ReplaceList,
    TeamSkillDetail,
    BuddyAchievementDetail,
    EmblemDetail,
    CaptainSetting,

    /// Never part of a <see cref="ViewInformation"/>: the others show it while somebody is being replaced.
    ReplaceCompare,
    TeamSkillSideBar,
    TeamEvaluation,
    BenchMemberSideBar,
    PolicyNote,
}
