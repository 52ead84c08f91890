namespace Quorvin.GUI.Competition;

/// How tired a pitcher is from a tournament, with one badge per stage.
public sealed class CompetitionTirednessDisplay : Component
{
    [Layout] readonly SceneObject[] tirednessImages = [];

    /// 0 is rested and shows no badge.
    public void Set(int tirednessStage)
    {
        Object.Active = tirednessStage != 0;
        for (int i = 0; i < tirednessImages.Length; i++) tirednessImages[i].Active = i == tirednessStage - 1;
    }
}
