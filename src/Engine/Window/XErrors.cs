using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Quorvin.Engine;

/// The X library ends the whole program at any error, before anybody could tell the player what is missing.
static unsafe class XErrors
{
    /// Before SDL begins, which hands on to whoever was there.
    public static void Survive()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libX11.so.6", out nint x)) return;
        var handle = (delegate* unmanaged<delegate* unmanaged[Cdecl]<nint, nint, int>, nint>)NativeLibrary.GetExport(x, "XSetErrorHandler");
        handle(&Ignore);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Ignore(nint display, nint error) => 0;
}
