namespace Quorvin.GUI;

/// The texts below this object share one glossary.
public sealed class TextGuideGroup : Component
{
    /// The camera for the glossary, if it isn't that of the screen.
    [Layout] public Camera? DialogTargetCamera { get; set; }

    public IEnumerable<Model.Master.TextGuide> GetTextGuideDataListInGroup() =>
        Object.AllInChildren<TextGuideElement>().SelectMany(element => element.TextGuideDataList).Distinct();
}
