using System.Reflection;
using SkiaSharp;

namespace Quorvin.Engine;

/// Each paint of Skia brings along the system's default font, which nothing here uses. To find it, the first paint would wait
/// until all installed fonts have been read.
static class UnusedFont
{
    /// Paints take an empty one from now on. If Skia ever names its members anew, they only wait again.
    public static void Forgo()
    {
        Set("defaultTypeface", SKTypeface.Empty);
        Set("defaultTypefaceInitialized", true);
    }

    static void Set(string member, object value) => typeof(SKTypeface).GetField(member, BindingFlags.NonPublic | BindingFlags.Static)?.SetValue(null, value);
}
