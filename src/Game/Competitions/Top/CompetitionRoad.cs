namespace Quorvin.Scene.Competition;

/// The stages from the region to the area to the country, with the school's current one.
public sealed class CompetitionRoad : Component
{
    [Layout] readonly CompetitionRoadStep region = null!, area = null!, national = null!;

    public void Show(Model.Competition competition)
    {
        Object.Active = competition is { InHolding: true, Status.CompetitionClass: not null };
        if (competition.Status?.CompetitionClass is not { RankingType: var own }) return;
        region.Show(competition.TitleOf(CompetitionRankingType.Local), CompetitionRankingType.Local, own);
        area.Show(competition.TitleOf(CompetitionRankingType.Area), CompetitionRankingType.Area, own);
        national.Show(competition.TitleOf(CompetitionRankingType.National), CompetitionRankingType.National, own);
    }
}
