using Quorvin.Model.TeamSkill;

namespace Quorvin.Scene.OrderFormation.UI;

/// The base rank of a team. The highest ranks have a frame.
public sealed class BaseRankIcon : Component
{
    const int HighRankToShowFrame = 7;

    [Layout] readonly Text baseRank = null!;
    [Layout] readonly SceneObject rankIcon = null!, highRankFrame = null!;

    public void Show(int rank)
    {
        baseRank.Value = $"{rank}";
        rankIcon.Active = rank >= TeamSkillOracle.BonusStartRank;
        highRankFrame.Active = rank >= HighRankToShowFrame;
    }
}
