using System.Runtime.CompilerServices;
using System.Text.Json;

namespace Quorvin.Manager;

/// Which file serves a cue, and how long it stays loaded.
public sealed partial class AudioManager
{
    static readonly List<string> preInstallCueSheetNames =
    [
        "bgm_005", "bgm_024", "bgm_030", GameDefine.SePreinstallFile, "system_voice_profile_001", "system_voice_profile_002",
        "system_voice_profile_015", "system_voice_profile_019", "system_voice_profile_029", "tutorial_movie_voice",
    ];

    readonly Dictionary<string, CueSheet> cueSheets = [];
    readonly HashSet<string> preInstalledEffects = [];
    readonly List<CueSheetData> addedCueSheetList = [];
    readonly CueSheetCacheController cueSheetCacheController = new(preInstallCueSheetNames);

    Lazy<VoiceSheets> voiceSheets = ReadVoiceSheets();

    static Lazy<VoiceSheets> ReadVoiceSheets() => new(() => new(path => Csv.Read(ContentFiles.Open(path)!), Localize.I.IsJapanese ? "ja" : "en"));

    /// A voice that is played earlier holds up the frame: the first sheet takes longer than all others.
    public Task VoicesRead { get; private set; } = Task.CompletedTask;

    static string PreinstallPath(string name) => $"sound/{name}";
    static string AssetBundlePath(string name) => $"{AssetBundleRuntimeSettings.AssetSavePath}/sound/{name}.acb";

    /// Effects are asked for without their sheet. Everything else is opened when it is first played.
    void RegisterPreInstalled()
    {
        AddCueSheet(GameDefine.SePreinstallFile, false);
        preInstalledEffects.UnionWith(AcbCueList(GameDefine.SePreinstallFile));
        if (World.Sound.Audible) VoicesRead = Task.Run(() => new CueSheet(_ => voiceSheets.Value.Write(GetSystemVoiceAcbFile(1))));
    }

    public bool IsPreinstallAcb(string name) => preInstallCueSheetNames.Contains(name);
    public string GetSeAcbFileByCueName(string cueName) => preInstalledEffects.Contains(cueName) ? GameDefine.SePreinstallFile : GameDefine.SeDownloadFile;
    public string GetBgmAcbFileByCueName(string cueName) => cueName;
    public bool HasCueSheet(string name) => cueSheets.ContainsKey(name);

    /// The cues of a loaded sheet, in its order.
    public List<string> AcbCueList(string path)
    {
        if (cueSheets.TryGetValue(Path.GetFileNameWithoutExtension(path), out var sheet)) return [.. sheet.Cues];
        Log.Error($"cannot find acb file [{path}]");
        return [];
    }

    /// Makes a cue sheet playable. A downloaded one wins over the one that came with the game.
    public bool AddCueSheet(string acbFile, bool addToCueSheetCacheController, [CallerMemberName] string callerMemberName = "")
    {
        string name = acbFile.Replace(".acb", "");
        string path = IsPreinstallAcb(name) && !File.Exists(AssetBundlePath(name)) ? PreinstallPath(name) : AssetBundlePath(name);
        var data = new CueSheetData(name, path);
        if (!addedCueSheetList.Contains(data))
        {
            RemoveCueSheet(name);
            addedCueSheetList.RemoveAll(known => known.CueSheetName == name);
            addedCueSheetList.Add(data);
        }
        if (!HasCueSheet(name))
        {
            if (Load(data) is not { } sheet)
            {
                Log.ErrorOnce($"{callerMemberName}: there is no {name}.acb");
                return false;
            }
            cueSheets[name] = sheet;
            // No effect may wait for its decoding.
            if (World.Sound.Audible && name.StartsWith("se_", StringComparison.Ordinal)) sheet.Prepare();
        }
        if (addToCueSheetCacheController) cueSheetCacheController.Add(name);
        return true;
    }

    /// What plays from it goes on.
    public void RemoveCueSheet(string name) => cueSheets.Remove(name);

    /// What comes with the game serves where a download is missing or damaged.
    CueSheet? Load(CueSheetData data)
    {
        // Scripts name sheets, too.
        if (data.CueSheetName != Path.GetFileName(data.CueSheetName)) return null;
        string folder = $"sound/{data.CueSheetName}/";
        // Music is large: it is read anew whenever it begins.
        if (File.Exists(data.AcbPath) && Open(data.AcbPath, () => new(file => ContentArchive.Read(data.AcbPath, folder + file))) is { } sheet) return sheet;
        if (ContentFiles.Read($"{folder}cues.json") != null) return Open(folder, () => new(file => ContentFiles.Read(folder + file)));
        return voiceSheets.Value.Write(data.CueSheetName) is { } cues ? new(_ => cues) : null;
    }

    /// Null for a damaged sheet.
    static CueSheet? Open(string path, Func<CueSheet> open)
    {
        try { return open(); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or InvalidDataException or JsonException)
        {
            Log.Error($"[AudioManager] {path}: {e.Message}");
            return null;
        }
    }
}
