using System.Reflection;
using SkiaSharp;

namespace Quorvin.Engine;

/// Each Skia paint loads the system's default font, which nothing here uses. To find it, the first paint would wait until all
/// installed fonts have been read.
static class UnusedFont
{
    /// Makes paints use an empty font from now on. If Skia renames these members, the first paint only has to wait again.
    public static void Forgo()
    {
        Set("defaultTypeface", SKTypeface.Empty);
        Set("defaultTypefaceInitialized", true);
    }

    static void Set(string member, object value) => typeof(SKTypeface).GetField(member, BindingFlags.NonPublic | BindingFlags.Static)?.SetValue(null, value);
}
