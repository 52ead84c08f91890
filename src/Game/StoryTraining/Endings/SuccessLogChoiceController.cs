namespace Quorvin.Success;

/// The saved runs of a story, from which the player selects one.
public sealed class SuccessLogChoiceController : Component
{
    [Layout] readonly SceneObject item = null!;

    readonly List<SuccessLogItem> items = [];

    /// The index of the selected run.
    public int? SelectedLogIndex
    {
        get;
        private set
        {
            field = value;
            foreach (var log in items) log.SetSelected(value != null && log.Index == value);
        }
    }

    public void CreateLogItems(UserSuccessStory story)
    {
        Object.DestroyChildren();
        items.Clear();
        for (int i = 0; i < SharedConstants.I.success.skip.numberMax; i++)
        {
            var log = item.Copy<SuccessLogItem>(Object);
            log.Show(story.logs.ElementAtOrDefault(i), number => SelectedLogIndex = number);
            items.Add(log);
        }
        SelectedLogIndex = null;
    }
}
