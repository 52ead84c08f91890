namespace Quorvin.GUI;

/// Presents the layout that it names.
public sealed class TemplatePresenter : RuntimePresenter
{
    [Layout] readonly SceneObject? template;

    protected override SceneObject? Template => template;
}
