namespace Quorvin.GUI;

/// Opens the filters of a list, and shows how many are set.
public sealed class FilteringButton : Component
{
    [Layout] readonly SceneObject badge = null!;
    [Layout] readonly Text count = null!;

    public Button Button => field ??= Get<Button>()!;

    public void ShowCount(int filters)
    {
        badge.Active = filters > 0;
        count.Value = $"{filters}";
    }
}
