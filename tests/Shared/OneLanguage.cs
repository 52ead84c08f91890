using System.Globalization;
using System.Runtime.CompilerServices;

namespace Quorvin;

/// The game uses the language of the machine, but its tests need the same texts everywhere.
static class OneLanguage
{
    [ModuleInitializer]
    internal static void Choose() => CultureInfo.DefaultThreadCurrentUICulture = CultureInfo.CurrentUICulture = CultureInfo.InvariantCulture;
}
