namespace Quorvin.Scene.Competition;

/// One of a month's three tournaments: the school has passed it, plays in it or has yet to reach it.
public sealed class CompetitionRoadStep : Component
{
    [Layout] readonly SceneObject elsewhere = null!, here = null!, passed = null!;

    public void Show(string title, CompetitionRankingType stage, CompetitionRankingType own)
    {
        Object.AllInChildren<Text>(inactive: true).ForEach(text => text.Value = title);
        (here.Active, elsewhere.Active, passed.Active) = (stage == own, stage != own, stage < own);
    }
}
