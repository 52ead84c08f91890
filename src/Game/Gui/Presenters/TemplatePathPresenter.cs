namespace Quorvin.GUI;

/// Shows the layout at a path that may change; an empty path shows nothing.
public sealed class TemplatePathPresenter : RuntimePresenter
{
    [Layout] public string TemplatePath
    {
        get;
        set
        {
            field = value;
            Dirty = true;
        }
    } = "";

    protected override SceneObject? Template => TemplatePath == "" ? null : Layouts.Find(TemplatePath);
}
