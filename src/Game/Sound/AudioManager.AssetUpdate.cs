/*
 * Sorts the downloaded sheets by kind after an update, and releases each group at once or from a
 * coroutine that waits until its sounds are over. Release takes a sheet out of the loaded sheets,
 * the cache controller and the list of added sheets together, so that the next AddCueSheet opens
 * the new file. The second public path, before a deletion, doesn't wait: it stops effects and
 * voices and clears the same three places.
 */
using System.Collections;

namespace Quorvin.Manager;

/// Unloads downloaded cue sheets when their files are replaced, as soon as none of their sounds is playing.
public sealed partial class AudioManager
{
    static readonly string[] VoiceSheetPrefixes =
        [GameDefine.SystemVoiceFilePrefix, GameDefine.ProfileVoicePrefix, GameDefine.CardVoicePrefix, GameDefine.DirarorevVoicePrefix];

    void OnAssetBundleUpdatedListener()
    {
        voiceSheets = ReadVoiceSheets(); // the lines are in the downloaded tables
        // A list of its own, because Release removes entries from addedCueSheetList.
        var downloaded = addedCueSheetList.Where(IsDownloaded).ToList();
        // Take also removes what it returns, so each sheet lands in one group, and whatever is
        // left at the end belongs to none of them.
        var music = Take(name => name.StartsWith(GameDefine.BgmPrefix));
        var effects = Take(name => name is GameDefine.SePreinstallFile or GameDefine.SeDownloadFile);
        var voices = Take(name => name == GameDefine.TutorialVoiceFile || Array.Exists(VoiceSheetPrefixes, name.StartsWith));

        // The current music waits for a change of CurrentBgmName, not for silence, so music that
        // is merely paused keeps its sheet.
        if (music.Find(sheet => sheet.CueSheetName == CurrentBgmName) is { } current)
        {
            music.Remove(current);
            Run(ReleaseAfter(() => CurrentBgmName != current.CueSheetName, [current]));
        }
        Release(music);

        if (!IsPlayingSe) Release(effects);
        else if (effects.Count > 0) Run(ReleaseAfter(() => !IsPlayingSe, effects));

        if (!voice.IsPlaying) Release(voices);
        else if (voices.Count > 0) Run(ReleaseAfter(() => !voice.IsPlaying, voices));

        Release(downloaded);

        List<CueSheetData> Take(Predicate<string> belongs)
        {
            var taken = downloaded.FindAll(sheet => belongs(sheet.CueSheetName));
            downloaded.RemoveAll(taken.Contains);
            return taken;
        }
    }

    bool IsPlayingSe => se.IsPlaying || seWithLoopAndFade.IsPlaying;

    /// <summary>
    /// Goes by the registered path, not by the file: a sheet that was loaded from a fallback under
    /// a download path counts too.
    /// </summary>
    static bool IsDownloaded(CueSheetData sheet) => sheet.AcbPath.StartsWith(AssetBundleRuntimeSettings.AssetSavePath, StringComparison.Ordinal);

    IEnumerator ReleaseAfter(Func<bool> free, List<CueSheetData> sheets)
    {
        yield return Wait.Until(free);
        Release(sheets);
    }

    /// <summary>
    /// Also shortens the list that the caller passes in.
    /// </summary>
    void Release(List<CueSheetData> sheets)
    {
        // Two downloads may have waited for the end of the same music.
        sheets.RemoveAll(sheet => !addedCueSheetList.Contains(sheet));
        if (sheets.Count == 0) return;
        Log.Info($"The old sounds {string.Join(", ", sheets.Select(sheet => sheet.CueSheetName))} are let go");
        foreach (var sheet in sheets)
        {
            RemoveCueSheet(sheet.CueSheetName);
            cueSheetCacheController.Remove(sheet.CueSheetName);
            addedCueSheetList.Remove(sheet);
        }
    }

    /// Called before all downloaded files are deleted.
    public void RemoveAllCueSheetForAssetBundleUpdate()
    {
        se.Stop();
        voice.Stop();
        seWithLoopAndFade.Stop();
        foreach (var sheet in addedCueSheetList.Where(sheet => !IsPreinstallAcb(sheet.CueSheetName)))
        {
            RemoveCueSheet(sheet.CueSheetName);
            Log.Info($"Sounds {sheet} are dropped for the update");
        }
        // Cleared after the loop, which still reads the list. Included sheets lose their entry as
        // well, so the next AddCueSheet loads them again.
        addedCueSheetList.Clear();
        cueSheetCacheController.Reset();
    }
}
