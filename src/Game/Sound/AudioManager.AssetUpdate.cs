using System.Collections;

namespace Quorvin.Manager;

/// Lets go of downloaded cue sheets when their files are replaced, as soon as nothing plays from them.
public sealed partial class AudioManager
{
    const string Listener = "[AudioManager.OnAssetBundleUpdatedListener]";

    static readonly string[] voiceSheetPrefixes =
        [GameDefine.SystemVoiceFilePrefix, GameDefine.ProfileVoicePrefix, GameDefine.CardVoicePrefix, GameDefine.DirarorevVoicePrefix];

    void OnAssetBundleUpdatedListener()
    {
        voiceSheets = ReadVoiceSheets(); // the lines stand in the tables that came
        var downloaded = addedCueSheetList.Where(IsDownloaded).ToList();
        var music = Take(name => name.StartsWith(GameDefine.BgmPrefix));
        var effects = Take(name => name is GameDefine.SePreinstallFile or GameDefine.SeDownloadFile);
        var voices = Take(name => name == GameDefine.TutorialVoiceFile || Array.Exists(voiceSheetPrefixes, name.StartsWith));

        if (music.Find(sheet => sheet.CueSheetName == CurrentBgmName) is { } current)
        {
            music.Remove(current);
            Log.Info($"{Listener} {CurrentBgmName}が再生中のため、BGMの切り替わりまで待機中");
            Run(ReleaseAfter(() => CurrentBgmName != current.CueSheetName, [current], () => $"CurrentBgmNameが{current.CueSheetName}から{CurrentBgmName}に切り替わったためキューシートをアンロード"));
        }
        Release(music, $"CurrentBgmName={CurrentBgmName}に合致しないBGMを即座にアンロード");

        if (!IsPlayingSe) Release(effects, "SEを再生していないため即座にアンロード");
        else if (effects.Count > 0)
        {
            Log.Info($"{Listener} いずれかのSEが再生中のため、停止まで待機中 se: {se.State}, seWithLoopAndFade: {seWithLoopAndFade.State}");
            Run(ReleaseAfter(() => !IsPlayingSe, effects, () => "SEが停止したためアンロード"));
        }

        if (!voice.IsPlaying) Release(voices, "ボイスを再生していないため即座にアンロード");
        else if (voices.Count > 0)
        {
            Log.Info($"{Listener} いずれかのボイスが再生中のため、停止まで待機中 voice: {voice.State}, cueSheets: {Names(voices)}");
            Run(ReleaseAfter(() => !voice.IsPlaying, voices, () => "ボイスが停止したため即座にアンロード"));
        }

        Release(downloaded, "種別が不明なため即座にアンロード");

        List<CueSheetData> Take(Predicate<string> belongs)
        {
            var taken = downloaded.FindAll(sheet => belongs(sheet.CueSheetName));
            downloaded.RemoveAll(taken.Contains);
            return taken;
        }
    }

    bool IsPlayingSe => se.IsPlaying || seWithLoopAndFade.IsPlaying;

    static bool IsDownloaded(CueSheetData sheet) => sheet.AcbPath.StartsWith(AssetBundleRuntimeSettings.AssetSavePath, StringComparison.Ordinal);

    static string Names(List<CueSheetData> sheets) => string.Join(", ", sheets.Select(sheet => sheet.CueSheetName));

    IEnumerator ReleaseAfter(Func<bool> free, List<CueSheetData> sheets, Func<string> message)
    {
        yield return Wait.Until(free);
        Release(sheets, message());
    }

    void Release(List<CueSheetData> sheets, string message)
    {
        // Two downloads may have waited for the end of the same piece.
        sheets.RemoveAll(sheet => !addedCueSheetList.Contains(sheet));
        if (sheets.Count == 0) return;
        Log.Info($"{Listener} {message}: {Names(sheets)}");
        foreach (var sheet in sheets)
        {
            RemoveCueSheet(sheet.CueSheetName);
            cueSheetCacheController.Remove(sheet.CueSheetName);
            addedCueSheetList.Remove(sheet);
        }
    }

    /// Before all downloaded files are deleted.
    public void RemoveAllCueSheetForAssetBundleUpdate()
    {
        se.Stop();
        voice.Stop();
        seWithLoopAndFade.Stop();
        foreach (var sheet in addedCueSheetList.Where(sheet => !IsPreinstallAcb(sheet.CueSheetName)))
        {
            RemoveCueSheet(sheet.CueSheetName);
            Log.Info($"[AudioManager] アップデートのためにDL対象ファイルのキューシートをアンロード : {sheet}");
        }
        addedCueSheetList.Clear();
        cueSheetCacheController.Reset();
    }
}
