using R3;

namespace Quorvin.Scene;

/// How lists of photos are sorted, and what they leave out. It lasts as long as the screen that shows one.
public static class MemorialPhotoFilterSettings
{
    public sealed class SettingsFormat
    {
        // Those whose photos are hidden.
        public List<int> filterCharacterProfileIds = [], filterPositions = [];

        /// The highest level comes first.
        public bool order = true;

        /// Where photos are mixed, those that can't be are left out.
        public bool excludeUnMixable = true;

        public SettingsFormat Clone() =>
            new()
            {
                filterCharacterProfileIds = [.. filterCharacterProfileIds], filterPositions = [.. filterPositions], order = order,
                excludeUnMixable = excludeUnMixable,
            };
    }

    static readonly PerWorld<SettingsFormat> Current = new(() => new());
    static readonly PerWorld<Subject<SettingsFormat>> Changes = new(() => new());

    public static SettingsFormat Settings => Current.Value;

    public static bool OrderByDesc
    {
        get => Settings.order;
        set
        {
            Settings.order = value;
            Changes.Value.OnNext(Settings);
        }
    }

    /// Null for those with which every list begins.
    public static void ReplaceSettings(SettingsFormat? replaced = null)
    {
        Current.Value = replaced ?? new();
        Changes.Value.OnNext(Settings);
    }

    public static Observable<SettingsFormat> SettingsAsObservable() => Changes.Value;
}
