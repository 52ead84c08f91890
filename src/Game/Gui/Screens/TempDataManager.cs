namespace Quorvin.Manager;

/// What one screen or dialog leaves for the next when no argument fits.
public static class TempDataManager
{
    static readonly PerWorld<DialogTempData> Dialog = new(() => new());

    /// Filled right before a dialog opens, and empty again once its Show() has run.
    public static DialogTempData DialogData => Dialog.Value;
}
