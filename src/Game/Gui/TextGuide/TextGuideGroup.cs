namespace Quorvin.GUI;

/// The texts below it share one glossary.
public sealed class TextGuideGroup : Component
{
    /// Shows the glossary instead of the screen's own camera.
    [Layout] public Camera? DialogTargetCamera { get; set; }

    public IEnumerable<Model.Master.TextGuide> GetTextGuideDataListInGroup() =>
        Object.AllInChildren<TextGuideElement>().SelectMany(element => element.TextGuideDataList).Distinct();
}
