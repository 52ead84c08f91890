using R3;

namespace Quorvin.Scene;

/// The sort and filter settings for lists of photos. They are kept as long as a screen with such a list is open.
public static class MemorialPhotoFilterSettings
{
    public sealed class SettingsFormat
    {
        // The girls and positions whose photos are hidden.
        public List<int> filterCharacterProfileIds = [], filterPositions = [];

        /// By default, the highest level comes first.
        public bool order = true;

        /// Hides photos that can't be mixed.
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

    /// Null restores the default settings.
    public static void ReplaceSettings(SettingsFormat? replaced = null)
    {
        Current.Value = replaced ?? new();
        Changes.Value.OnNext(Settings);
    }

    public static Observable<SettingsFormat> SettingsAsObservable() => Changes.Value;
}
