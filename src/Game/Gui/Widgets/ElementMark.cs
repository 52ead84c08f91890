using Element = Quorvin.Model.Enum.Element;

namespace Quorvin.GUI;

/// A member's element as a symbol on a round plate, so that it can be recognized without its color.
public sealed class ElementMark : Image
{
    [Layout] public Element Element
    {
        get;
        set
        {
            field = value;
            Picture = PictureOf(value);
        }
    } = Element.None;

    public static Picture? PictureOf(Element element) => element == Element.None ? null : Picture.Find($"ui/parts/element-{element}".ToLowerInvariant());
}
