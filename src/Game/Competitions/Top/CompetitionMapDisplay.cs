using System.Collections;
using Quorvin.Characters;

namespace Quorvin.Scene.Competition;

/// A map of the country. What the school plays for is lit: its region, its area or everything.
public sealed class CompetitionMapDisplay : Component
{
    const float WayToWalk = 180;

    /// In the order of the regions.
    [Layout] readonly List<CompetitionRegion> localList = [];
    [Layout] readonly SceneObject names = null!, place = null!;
    [Layout] readonly SmallFigure captain = null!;

    Sequence? opening;

    /// The player pressed a region.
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

    /// The regions light up one after another, and the captain walks to hers. If the player chooses a region in the meantime, it is shown at once.
    public void Open(float seconds)
    {
        int own = localList.FindIndex(region => region.IsLit);
        opening = Run(LightUp(own, seconds / (localList.Count + 1)));
        if (!place.Active) return;
        var goal = place.Rect.Position;
        place.Rect.Position = goal with { X = goal.X - WayToWalk };
        captain.Motion = "walk";
        place.Rect.MoveTo(goal, seconds).Then(() => captain.Motion = "cheer");
    }

    IEnumerator LightUp(int own, float pause)
    {
        ChangeAll(false);
        foreach (var region in localList)
        {
            region.IsLit = true;
            yield return Wait.Seconds(pause);
        }
        ChangeAll(false);
        Light(own + 1);
    }

    public void ShowLocal(int localId)
    {
        opening?.Stop();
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

    // The captain waits in the school's own region.
    void Stand(int localId)
    {
        place.Active = localList.ElementAtOrDefault(localId - 1) != null;
        if (!place.Active) return;
        place.KillTweens();
        captain.Motion = "cheer";
        place.Rect.ScreenPosition = localList[localId - 1].Middle;
        captain.Person = Player.Team.Data?.order?.Captain is { } girl ? PersonIds.Of(girl.CharacterProfileId) : "";
    }
}
