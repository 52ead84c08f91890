using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Quorvin.Engine;

/// The X library ends the whole program at any error, before the player could be told what is missing.
static unsafe class XErrors
{
    /// Call this before SDL starts, because SDL passes errors on to the existing handler.
    public static void Survive()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libX11.so.6", out nint x)) return;
        var handle = (delegate* unmanaged<delegate* unmanaged[Cdecl]<nint, nint, int>, nint>)NativeLibrary.GetExport(x, "XSetErrorHandler");
        handle(&Ignore);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Ignore(nint display, nint error) => 0;
}
