using System.Runtime.CompilerServices;
using System.Text.Json;

namespace Quorvin.Manager;

/// Finds the file for a cue, and decides how long it stays loaded.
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

    /// Completes when the voices are loaded. A voice that plays earlier blocks the frame, because the first sheet takes longest.
    public Task VoicesRead { get; private set; } = Task.CompletedTask;

    static string PreinstallPath(string name) => $"sound/{name}";
    static string AssetBundlePath(string name) => $"{AssetBundleRuntimeSettings.AssetSavePath}/sound/{name}.acb";

    /// Effects are played without naming their sheet, so theirs are registered in advance. All others are opened on first use.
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

    /// The cues of a loaded sheet in their order.
    public List<string> AcbCueList(string path)
    {
        if (cueSheets.TryGetValue(Path.GetFileNameWithoutExtension(path), out var sheet)) return [.. sheet.Cues];
        Log.Error($"cannot find acb file [{path}]");
        return [];
    }

    /// Makes a cue sheet playable. A downloaded sheet has priority over the one included in the game.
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
            // Effects are decoded in advance, so that they play without a delay.
            if (World.Sound.Audible && name.StartsWith("se_", StringComparison.Ordinal)) sheet.Prepare();
        }
        if (addToCueSheetCacheController) cueSheetCacheController.Add(name);
        return true;
    }

    /// Sounds that are playing continue.
    public void RemoveCueSheet(string name) => cueSheets.Remove(name);

    /// Falls back to the included sheet when a download is missing or damaged.
    CueSheet? Load(CueSheetData data)
    {
        // Scripts may contain arbitrary sheet names.
        if (data.CueSheetName != Path.GetFileName(data.CueSheetName)) return null;
        string folder = $"sound/{data.CueSheetName}/";
        // Music files are large, so they are read again each time they start.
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
