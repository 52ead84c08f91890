using System.Numerics;
using SkiaSharp;
using Element = Quorvin.Model.Enum.Element;

namespace Quorvin.GUI;

/// A member's element as a picture on a round plate, so that it can be read without its colour.
public sealed class ElementMark : Image
{
    [Layout] public Element Element
    {
        get;
        set
        {
            field = value;
            Picture = value == Element.None ? null : Picture.Find($"ui/parts/element-{value}".ToLowerInvariant());
        }
    } = Element.None;
}
