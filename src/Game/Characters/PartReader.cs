/*
 * Turns SVG into a Part in one forward pass. Read wraps the stream in an XmlReader, Group loops
 * over its nodes, and Element turns the current one into pieces or gradients. They share the
 * reader's position, so an element's attributes have to be read before the reader moves on.
 * Gradients are kept by id as they pass, and a shape finds only those that stand before it in the
 * file.
 */
using System.Globalization;
using System.Xml;
using SkiaSharp;

namespace Quorvin.Characters;

/// Reads one SVG file of the kit. The kit uses only paths, circles, strokes, opacity and gradients, and writes color names in braces.
sealed class PartReader
{
    readonly XmlReader xml;
    readonly Palette palette;
    readonly Dictionary<string, Gradient> gradients = [];
    Gradient? gradient;

    PartReader(XmlReader xml, Palette palette) => (this.xml, this.palette) = (xml, palette);

    /// The error message for a damaged file begins with the line number.
    public static Part Read(Stream svg, Palette palette)
    {
        using var xml = XmlReader.Create(svg);
        try
        {
            return new PartReader(xml, palette).Group();
        }
        catch (Exception e) when (e is FormatException or XmlException)
        {
            // The reader is declared outside the try, so it is still open here and its line number
            // tells where reading stopped.
            throw new InvalidDataException($"{((IXmlLineInfo)xml).LineNumber}: {e.Message}", e);
        }
    }

    Part Group()
    {
        var pieces = new List<IDrawn>();
        // Ends at a group's closing tag or, for the outermost call, at the end of the file. A
        // nested call consumes its own closing tag, so the outer loop goes on behind it.
        while (xml.Read() && !(xml.NodeType == XmlNodeType.EndElement && xml.Name == "g"))
            if (xml.NodeType == XmlNodeType.Element) Element(pieces);
        return new([.. pieces]);
    }

    void Element(List<IDrawn> pieces)
    {
        switch (xml.Name)
        {
            case "linearGradient":
                gradients[Text("id")] = gradient = new(new(Number("x1"), Number("y1")), new(Number("x2"), Number("y2")), 0);
                break;
            case "radialGradient":
                gradients[Text("id")] = gradient = new(new(Number("cx"), Number("cy")), default, Number("r"));
                break;
            case "stop":
                gradient!.Add(palette.Ink(Text("stop-color")) with { Opacity = Number("stop-opacity", 1) }, Number("offset"));
                break;
            case "g":       // the kit uses groups only for badges
                // The transform is read first, because Group moves the reader to the group's end.
                pieces.Add(new Badge(Transform(Text("transform")), Group()));
                break;
            case "path":
                Outline(pieces, SKPath.ParseSvgPathData(Text("d")) ?? throw new FormatException("this is not a path"));
                break;
            case "circle":
                using (var circle = new SKPathBuilder())
                {
                    circle.AddCircle(Number("cx"), Number("cy"), Number("r"));
                    Outline(pieces, circle.Detach());
                }
                break;
        }
    }

    void Outline(List<IDrawn> pieces, SKPath path)
    {
        // SVG fills a shape with black when the attribute is missing; here that means no fill.
        string fill = xml.GetAttribute("fill") ?? "none", line = xml.GetAttribute("stroke") ?? "none";
        // Cuts the id out of the reference: "url(#a)" gives "a". The fill is added before the
        // line, and Part draws its pieces in order, so the line lies on top.
        if (fill.StartsWith("url(#")) pieces.Add(new Stroke(path, default, gradients[fill[5..^1]]));
        else if (fill != "none") pieces.Add(new Stroke(path, palette.Ink(fill) with { Opacity = Number("fill-opacity", 1) }));
        if (line == "none") return;
        var ink = palette.Ink(line) with { Opacity = Number("stroke-opacity", 1) };
        var cap = xml.GetAttribute("stroke-linecap") == "round" ? SKStrokeCap.Round : SKStrokeCap.Butt;
        pieces.Add(new Stroke(path, ink, null, Number("stroke-width", 1), cap));
    }

    string Text(string name) => xml.GetAttribute(name) ?? throw new FormatException($"<{xml.Name}> lacks '{name}'");

    float Number(string name, float otherwise = 0) => xml.GetAttribute(name) is { } text ? Parse(text) : otherwise;

    static float Parse(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    /// Accepts "translate(1 2) rotate(3) scale(4 5)".
    static SKMatrix Transform(string text)
    {
        var matrix = SKMatrix.Identity;
        foreach (string step in text.Split(')', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            int open = step.IndexOf('(');
            var values = Array.ConvertAll(step[(open + 1)..].Split(' '), Parse);
            // As in SVG, the step written last acts on the points first: "translate(10 0) scale(2
            // 2)" takes x = 3 to 6 and then to 16.
            matrix = matrix.PreConcat(step[..open] switch
            {
                "translate" => SKMatrix.CreateTranslation(values[0], values[1]),
                "rotate" => SKMatrix.CreateRotationDegrees(values[0]),
                "scale" => SKMatrix.CreateScale(values[0], values[1]),
                var other => throw new FormatException($"'{other}' is not understood here"),
            });
        }
        return matrix;
    }
}
