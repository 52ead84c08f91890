/*
 * Turns an SVG document into an SKPicture in one forward pass: a single XmlReader moves through
 * the elements while their shapes are drawn straight onto a recording canvas. Element picks the
 * handler by name, groups recurse through Children, and inherited attributes travel down as a
 * Look. Because the reader can't go back, a handler must fetch its element's attributes before it
 * steps inside, and gradients and groups must stand above whatever refers to them. Unknown
 * elements are logged and skipped, but bad references, colors, numbers and transforms throw and
 * end the reading.
 */
using System.Globalization;
using System.Xml;
using SkiaSharp;

namespace Quorvin.Engine;

/// Reads the part of SVG that the game's art uses: paths and simple shapes, groups, gradients, opacity. Groups in the definitions
/// are drawn wherever a <use> refers to them.
sealed class SvgReader
{
    /// The attributes that elements inherit.
    readonly record struct Look(string Fill, string Stroke, float Width, SKStrokeCap Cap, SKStrokeJoin Join, float FillOpacity, float StrokeOpacity);

    static readonly Look Plain = new("black", "none", 1, SKStrokeCap.Butt, SKStrokeJoin.Miter, 1, 1);
    /// <summary>
    /// The bounds for recording a group, whose extent isn't known before it is drawn. Skia doesn't
    /// guarantee content beyond them.
    /// </summary>
    static readonly SKRect Anywhere = new(-10_000, -10_000, 10_000, 10_000);

    readonly string name;
    readonly XmlReader xml;
    /// <summary>
    /// Where shapes go at the moment: the page, or a group's own recorder while Record runs.
    /// </summary>
    SKCanvas canvas;
    /// <summary>
    /// Shared by all shapes. Between draws it must be a fill without shader or path effect, so
    /// whoever sets these resets them. Stroke width, cap and join may stay, because each stroke
    /// sets them again.
    /// </summary>
    readonly SKPaint paint = new() { IsAntialias = true };
    /// <summary>
    /// Filled as the reader passes the definitions. A repeated id replaces the earlier gradient for
    /// the elements that follow.
    /// </summary>
    readonly Dictionary<string, SvgGradient> gradients = [];
    readonly Dictionary<string, SKPicture> pieces = [];

    SvgReader(string name, XmlReader xml, SKCanvas canvas) => (this.name, this.xml, this.canvas) = (name, xml, canvas);

    /// The width and height from the first element.
    public static SKSize SizeOf(byte[] file)
    {
        using var xml = XmlReader.Create(new MemoryStream(file));
        xml.MoveToContent();
        return SizeOf(xml, ViewBox(xml));
    }

    /// Throws an XmlException with the line of the error.
    public static SKPicture Read(string name, byte[] file)
    {
        using var xml = XmlReader.Create(new MemoryStream(file));
        using var recorder = new SKPictureRecorder();
        xml.MoveToContent();
        var (box, size) = (ViewBox(xml), SizeOf(xml, ViewBox(xml)));
        var canvas = recorder.BeginRecording(new(0, 0, size.Width, size.Height));
        // Together with the translation, this maps the view box onto the picture. With viewBox "10
        // 0 50 50" and a width of 100, x = 60 becomes (60 - 10) * 2 = 100. Without a view box the
        // units stay as they are.
        if (box.Width > 0) canvas.Scale(size.Width / box.Width, size.Height / box.Height);
        canvas.Translate(-box.Left, -box.Top);
        var reader = new SvgReader(name, xml, canvas);
        // The reader still stands on the root, so the root's own fill and stroke become the
        // defaults for everything inside.
        reader.Children(reader.LookOf(Plain));
        return recorder.EndRecording();
    }

    /// <summary>
    /// Empty unless the attribute holds exactly four numbers.
    /// </summary>
    static SKRect ViewBox(XmlReader xml) =>
        xml.GetAttribute("viewBox") is { } text && Values.Numbers(text) is [var x, var y, var w, var h] ? SKRect.Create(x, y, w, h) : default;

    static SKSize SizeOf(XmlReader xml, SKRect box)
    {
        // A missing side or a percentage falls back to the view box, as there is no page here to
        // take a share of.
        float Length(string side, float otherwise) =>
            xml.GetAttribute(side) is { } text && !text.EndsWith('%') ? Values.Number(text.Replace("px", "")) : otherwise;
        return new(Length("width", box.Width), Length("height", box.Height));
    }

    // Moves through the elements inside the current one and returns their names.
    IEnumerable<string> Inside()
    {
        // An empty element has no end tag. Reading on would swallow the node after it, which
        // belongs to the caller's loop.
        if (xml.IsEmptyElement) yield break;
        int depth = xml.Depth;
        // An end tag has the depth of its start tag, so the loop stops there. Deeper elements are
        // returned too, unless the handler of the element around them has already read past them.
        while (xml.Read() && xml.Depth > depth)
            if (xml.NodeType == XmlNodeType.Element) yield return xml.Name;
    }

    void Skip()
    {
        foreach (var _ in Inside()) { }
    }

    void Children(Look look)
    {
        foreach (string element in Inside()) Element(element, look);
    }

    void Element(string element, Look outer)
    {
        switch (element)
        {
            // Tested first, so it hides elements of any name, and definitions inside a hidden one
            // aren't registered.
            case var _ when xml.GetAttribute("display") == "none": Skip(); break;
            case "defs": Definitions(); break;
            case "use": Piece(); break;
            case "linearGradient" or "radialGradient": Gradient(); break;
            case "g": Group(LookOf(outer)); break;
            case "title" or "desc" or "metadata": Skip(); break;
            default: Figure(LookOf(outer)); break;
        }
    }

    void Definitions()
    {
        // Only groups directly inside the definitions can be used by id. Those nested in them are
        // just drawn as part of the recording.
        foreach (string element in Inside())
            if (element is "linearGradient" or "radialGradient") Gradient();
            else if (element == "g") Record(xml.GetAttribute("id") ?? "");
            else Unknown();
    }

    void Record(string id)
    {
        using var recorder = new SKPictureRecorder();
        var page = canvas;
        canvas = recorder.BeginRecording(Anywhere);
        // Starts from the plain look, so a group inherits nothing from the definitions around it
        // or from the place where it is used.
        Group(LookOf(Plain));
        canvas = page;
        pieces[id] = recorder.EndRecording();
    }

    void Piece()
    {
        string id = xml.GetAttribute("href")?.TrimStart('#') ?? "";
        if (!pieces.TryGetValue(id, out var piece)) throw Fault($"no group '{id}' is defined above");
        var place = xml.GetAttribute("transform") is { } transform ? Transform(transform) : SKMatrix.Identity;
        canvas.DrawPicture(piece, in place);
    }

    void Unknown()
    {
        // Must come before the skip, which moves the reader away from the name and line to report.
        Log.Error($"{name}:{((IXmlLineInfo)xml).LineNumber}: <{xml.Name}> is left out, drawings here may hold only paths, plain figures, groups and gradients");
        Skip();
    }

    void Group(Look look)
    {
        int saved = canvas.Save();
        if (xml.GetAttribute("transform") is { } transform) canvas.Concat(Transform(transform));
        // The children are drawn opaque into a layer that is faded as a whole. Faded one by one at
        // 0.5, two overlapping black shapes would show 0.75 where they overlap.
        if (Number("opacity", 1) is < 1 and var opacity)
        {
            using var fade = new SKPaint { Color = SKColors.Black.Faded(opacity) };
            canvas.SaveLayer(fade);
        }
        Children(look);
        // Undoes the transform and, if there was one, the layer as well.
        canvas.RestoreToCount(saved);
    }

    void Figure(Look look)
    {
        using var path = Outline();
        if (path == null)
        {
            Unknown();
            return;
        }
        if (xml.GetAttribute("fill-rule") == "evenodd") path.FillType = SKPathFillType.EvenOdd;
        _ = path.Bounds;        // calculated now, because it would otherwise happen at the first use, which isn't safe on two threads at once
        int saved = canvas.Save();
        if (xml.GetAttribute("transform") is { } transform) canvas.Concat(Transform(transform));
        float opacity = Number("opacity", 1);
        // Only a shape with both fill and stroke needs a layer, because the stroke covers part of
        // the fill. Otherwise the opacity is multiplied into the ink, which is cheaper: 0.5 with a
        // fill-opacity of 0.5 gives 0.25.
        if (opacity < 1 && look.Fill != "none" && look.Stroke != "none")
        {
            using var fade = new SKPaint { Color = SKColors.Black.Faded(opacity) };
            canvas.SaveLayer(fade);
            opacity = 1;
        }
        if (look.Fill != "none") Draw(path, look.Fill, look.FillOpacity * opacity);
        if (look.Stroke != "none" && look.Width > 0)
        {
            (paint.IsStroke, paint.StrokeWidth, paint.StrokeCap, paint.StrokeJoin) = (true, look.Width, look.Cap, look.Join);
            using var dashes = xml.GetAttribute("stroke-dasharray") is { } lengths and not "none" ? SKPathEffect.CreateDash(Values.Numbers(lengths), 0) : null;
            paint.PathEffect = dashes;
            Draw(path, look.Stroke, look.StrokeOpacity * opacity);
            (paint.IsStroke, paint.PathEffect) = (false, null);
        }
        canvas.RestoreToCount(saved);
    }

    /// <summary>
    /// Null for an element that isn't a known figure. The caller disposes the path.
    /// </summary>
    SKPath? Outline()
    {
        if (xml.Name == "path") return SKPath.ParseSvgPathData(xml.GetAttribute("d") ?? "") ?? throw Fault("this is not a path");
        using var path = new SKPathBuilder();
        switch (xml.Name)
        {
            case "circle": path.AddCircle(Number("cx"), Number("cy"), Number("r")); break;
            case "ellipse":
                var (x, y, across, down) = (Number("cx"), Number("cy"), Number("rx"), Number("ry"));
                path.AddOval(new(x - across, y - down, x + across, y + down));
                break;
            case "rect":
                // A missing radius takes the value of the other: with only ry = 4, both are 4.
                // With neither, the corners are square.
                float rx = Number("rx", Number("ry")), ry = Number("ry", rx);
                path.AddRoundRect(new SKRoundRect(SKRect.Create(Number("x"), Number("y"), Number("width"), Number("height")), rx, ry));
                break;
            case "line":
                path.MoveTo(Number("x1"), Number("y1"));
                path.LineTo(Number("x2"), Number("y2"));
                break;
            case "polygon" or "polyline":
                var points = Values.Numbers(xml.GetAttribute("points") ?? "");
                // With an odd count, the last number serves as both x and y: "1 2 3" gives (1, 2)
                // and (3, 3).
                path.AddPoly([.. points.Chunk(2).Select(p => new SKPoint(p[0], p[^1]))], close: xml.Name == "polygon");
                break;
            default: return null;
        }
        return path.Detach();
    }

    void Draw(SKPath path, string ink, float opacity)
    {
        if (!ink.StartsWith("url(#"))
        {
            paint.Color = Color(ink).Faded(opacity);
            canvas.DrawPath(path, paint);
            return;
        }
        // Cuts "url(#sky)" down to "sky".
        if (!gradients.TryGetValue(ink[5..^1], out var gradient)) throw Fault($"there is no gradient {ink}");
        // The box is that of the bare outline, without the stroke's width and before the
        // transform. Next to a shader, only the alpha of the paint's color counts.
        using var shader = gradient.In(path.Bounds);
        (paint.Color, paint.Shader) = (SKColors.Black.Faded(opacity), shader);
        canvas.DrawPath(path, paint);
        paint.Shader = null;
    }

    /// <summary>
    /// An element's own value replaces the inherited one and isn't multiplied with it. The plain
    /// opacity is missing here because it fades an element as a whole and must not reach the
    /// children a second time.
    /// </summary>
    Look LookOf(Look outer) => new(
        xml.GetAttribute("fill") ?? outer.Fill,
        xml.GetAttribute("stroke") ?? outer.Stroke,
        Number("stroke-width", outer.Width),
        xml.GetAttribute("stroke-linecap") switch { null => outer.Cap, "round" => SKStrokeCap.Round, "square" => SKStrokeCap.Square, _ => SKStrokeCap.Butt },
        xml.GetAttribute("stroke-linejoin") switch
        {
            null => outer.Join,
            "round" => SKStrokeJoin.Round,
            "bevel" => SKStrokeJoin.Bevel,
            _ => SKStrokeJoin.Miter,
        },
        Number("fill-opacity", outer.FillOpacity),
        Number("stroke-opacity", outer.StrokeOpacity));

    void Gradient()
    {
        bool round = xml.Name == "radialGradient", inBox = xml.GetAttribute("gradientUnits") != "userSpaceOnUse";
        // The defaults are shares of the box: a circle that fills it, or a line from left to
        // right. A radius of 0 is what marks a gradient as linear.
        var gradient = round
            ? new SvgGradient(new(Number("cx", 0.5f), Number("cy", 0.5f)), default, Number("r", 0.5f), inBox)
            : new SvgGradient(new(Number("x1"), Number("y1")), new(Number("x2", 1), Number("y2")), 0, inBox);
        if (xml.GetAttribute("gradientTransform") is { } transform) gradient.Transform = Transform(transform);
        gradients[xml.GetAttribute("id") ?? ""] = gradient;
        foreach (string element in Inside())
            if (element == "stop") gradient.Add(Color(xml.GetAttribute("stop-color") ?? "black").Faded(Number("stop-opacity", 1)), Number("offset"));
    }

    /// <summary>
    /// Apart from these names, only hexadecimal colors are read. Others, such as "red", throw.
    /// </summary>
    SKColor Color(string text) => text switch
    {
        "black" or "currentColor" => SKColors.Black,
        "white" => SKColors.White,
        _ => SKColor.TryParse(text, out var color) ? color : throw Fault($"'{text}' is not a color"),
    };

    float Number(string attribute, float otherwise = 0)
    {
        // Only a missing attribute gives the default. "50%" becomes 0.5, while text with a unit,
        // such as "12px", throws.
        if (xml.GetAttribute(attribute) is not { } text) return otherwise;
        bool percent = text.EndsWith('%');
        return float.TryParse(percent ? text[..^1] : text, NumberStyles.Float, CultureInfo.InvariantCulture, out float value)
            ? percent ? value / 100 : value
            : throw Fault($"{attribute} '{text}' is not a number");
    }

    // "translate(1 2) rotate(3) scale(4 5)": the last one is applied first.
    SKMatrix Transform(string text)
    {
        // Each step is multiplied on the right: "translate(10) scale(2)" takes x = 3 to 3 * 2 + 10
        // = 16. A missing y is 0 for a translation, but equals x for a scale. SVG lists a matrix
        // by columns and SKMatrix takes rows, hence the order a, c, e, b, d, f.
        var matrix = SKMatrix.Identity;
        foreach (var step in text.Split(')', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
            matrix = matrix.PreConcat(step.TrimStart(',', ' ').Split('(') is [var kind, var numbers] ? (kind.Trim(), Values.Numbers(numbers)) switch
            {
                ("translate", [var x, .. var rest]) => SKMatrix.CreateTranslation(x, rest.FirstOrDefault()),
                ("scale", [var x, .. var rest]) => SKMatrix.CreateScale(x, rest is [var y] ? y : x),
                ("rotate", [var angle]) => SKMatrix.CreateRotationDegrees(angle),
                ("rotate", [var angle, var x, var y]) => SKMatrix.CreateRotationDegrees(angle, x, y),
                ("matrix", [var a, var b, var c, var d, var e, var f]) => new(a, c, e, b, d, f, 0, 0, 1),
                _ => throw Fault($"'{step})' is not understood"),
            } : throw Fault($"'{text}' is not a transform"));
        return matrix;
    }

    /// <summary>
    /// Returns the exception instead of throwing it, so that it fits into throw expressions. The
    /// position is the reader's current one, so call it before moving on.
    /// </summary>
    XmlException Fault(string what)
    {
        var at = (IXmlLineInfo)xml;
        return new(what, null, at.LineNumber, at.LinePosition);
    }
}
