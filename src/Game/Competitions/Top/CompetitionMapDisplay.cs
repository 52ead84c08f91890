using Quorvin.Characters;

namespace Quorvin.Scene.Competition;

/// The country. What the school plays for is lit: its region, its area or everything.
public sealed class CompetitionMapDisplay : Component
{
    /// In the order of the regions.
    [Layout] readonly List<CompetitionRegion> localList = [];
    [Layout] readonly SceneObject names = null!, place = null!;
    [Layout] readonly SmallFigure captain = null!;

    /// A region was pressed.
    public Action<int>? OnChoose { get; set; }

    protected override void OnCreated()
    {
        for (int i = 0; i < localList.Count; i++)
        {
            int local = i + 1;
            localList[i].Name = Master.Local.Get(local)?.title ?? "";
            localList[i].PutName(names);
            localList[i].OnPress = () => OnChoose?.Invoke(local);
        }
    }

    public void ChangeAll(bool on) => localList.ForEach(region => region.IsLit = on);

    public void ShowLocal(int localId)
    {
        ChangeAll(false);
        Light(localId);
        Stand(localId);
    }

    public void ShowLocal(Model.Competition competition)
    {
        var stage = competition.InAggregating ? CompetitionRankingType.Local : competition.Status?.CompetitionClass?.RankingType;
        ChangeAll(stage == CompetitionRankingType.National);
        if (stage == CompetitionRankingType.Area) LightUpArea(competition.Area?.id ?? 0);
        else Light(competition.LocalId);
        Stand(competition.LocalId);
    }

    public void LightUpArea(int areaId)
    {
        foreach (var row in Master.CompetitionAreaMapping.Where(row => row.competitionAreaId == areaId)) Light(row.localId);
    }

    void Light(int localId) => localList.ElementAtOrDefault(localId - 1)?.IsLit = true;

    // The captain waits where the school comes from.
    void Stand(int localId)
    {
        place.Active = localList.ElementAtOrDefault(localId - 1) != null;
        if (!place.Active) return;
        place.Rect.ScreenPosition = localList[localId - 1].Middle;
        captain.Person = Player.Team.Data?.order?.Captain is { } girl ? PersonIds.Of(girl.CharacterProfileId) : "";
    }
}
