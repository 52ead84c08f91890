namespace Quorvin.Scene.Competition;

/// One of a month's three stages: the school has passed it, is playing in it, or hasn't reached it yet.
public sealed class CompetitionRoadStep : Component
{
    [Layout] readonly SceneObject elsewhere = null!, here = null!, passed = null!;

    public void Show(string title, CompetitionRankingType stage, CompetitionRankingType own)
    {
        Object.AllInChildren<Text>(inactive: true).ForEach(text => text.Value = title);
        (here.Active, elsewhere.Active, passed.Active) = (stage == own, stage != own, stage < own);
    }
}
