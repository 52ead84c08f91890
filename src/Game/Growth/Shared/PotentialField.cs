namespace Quorvin.GUI;

/// The rank of one hidden ability, and whether it would rise.
public sealed class PotentialField : Component
{
    [Layout] readonly RankMark potentialImage = null!;
    [Layout] readonly SceneObject upArrow = null!;

    PotentialRank originalRank;

    public void Init(PotentialRank rank)
    {
        originalRank = rank;
        SetEstimate(rank);
    }

    public void SetEstimate(PotentialRank estimatePotentialRank)
    {
        potentialImage.Rank = $"{estimatePotentialRank}";
        upArrow.Active = originalRank < estimatePotentialRank;
    }
}
