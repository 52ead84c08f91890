/*
 * Shows notifications through Shell_NotifyIcon: Show makes sure that a tray icon exists and then
 * attaches the text to it, and Clear deletes the icon. Nothing is remembered between calls. Both
 * methods name the icon by the game's main window and an id left at 0, so these two fields must
 * stay alike in both.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Quorvin.Manager.Notification;

/// Notifications on Windows. Each belongs to a tray icon and disappears with it.
public sealed class WindowsNotifier : IDesktopNotifier
{
    const int Add = 0, Modify = 1, Delete = 2;
    const int HasIcon = 2, HasTip = 4, HasInfo = 16;
    const nint ProgramIcon = 32512;

    // The layout is that of shellapi.h.
    [StructLayout(LayoutKind.Sequential, CharSet = CharSet.Unicode)]
    struct NotifyIconData
    {
        /// <summary>
        /// The shell tells by this size which version of the layout it gets, so it has to be set
        /// before each call.
        /// </summary>
        public int size;
        public nint window;
        public int id, flags, callbackMessage;
        public nint icon;
        [MarshalAs(UnmanagedType.ByValTStr, SizeConst = 128)] public string tip;
        public int state, stateMask;
        [MarshalAs(UnmanagedType.ByValTStr, SizeConst = 256)] public string info;
        public int version;
        [MarshalAs(UnmanagedType.ByValTStr, SizeConst = 64)] public string infoTitle;
        public int infoFlags;
        public Guid item;
        public nint balloonIcon;
    }

    public void Show(string title, string message)
    {
        using var game = Process.GetCurrentProcess();
        var data = new NotifyIconData
        {
            size = Marshal.SizeOf<NotifyIconData>(),
            window = game.MainWindowHandle,
            flags = HasIcon | HasTip,
            icon = LoadIcon(NativeLibrary.GetMainProgramHandle(), ProgramIcon),
            tip = "Quorvin",
            info = message,
            infoTitle = title,
        };
        Shell_NotifyIcon(Add, ref data);        // fails when the icon exists already
        // With HasInfo alone, the shell reads info and infoTitle and leaves the icon and its tip
        // as they are.
        data.flags = HasInfo;
        if (!Shell_NotifyIcon(Modify, ref data)) throw new InvalidOperationException("Windows has refused it");
    }

    public void Clear()
    {
        using var game = Process.GetCurrentProcess();
        var data = new NotifyIconData { size = Marshal.SizeOf<NotifyIconData>(), window = game.MainWindowHandle };
        // The result is ignored, because the deletion fails when there is no icon, as before the
        // first Show.
        Shell_NotifyIcon(Delete, ref data);
    }

    [DllImport("shell32", CharSet = CharSet.Unicode)]
    static extern bool Shell_NotifyIcon(int action, ref NotifyIconData data);

    [DllImport("user32", CharSet = CharSet.Unicode)]
    static extern nint LoadIcon(nint program, nint name);
}
