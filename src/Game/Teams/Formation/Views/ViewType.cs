namespace Quorvin.Scene.OrderFormation.UI;

/// The parts of the line-up screen.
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

    /// Never part of a <see cref="ViewInformation"/>: other views open it while a girl is being replaced.
    ReplaceCompare,
    TeamSkillSideBar,
    TeamEvaluation,
    BenchMemberSideBar,
    PolicyNote,
}
