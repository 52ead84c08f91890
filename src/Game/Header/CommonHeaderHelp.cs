/*
 * Each enabling starts a coroutine that waits for the scene to be active and uncovered, then
 * compares the header's title key every frame. On a change, Show looks for a record with this
 * scene and title, shows the button only if there is one, and may open the page by itself. Pages
 * opened that way are remembered in the preferences.
 */
using System.Collections;

namespace Quorvin.GUI;

/// Offers the help page for the current screen and title.
public sealed class CommonHeaderHelp : Component
{
    const string DataPath = "CommonHeader/Data/CommonHeaderHelpTable", PrefsKey = "CommonHeaderHelp";

    sealed class SaveData
    {
        public List<string> AlreadyDisplays = [];
    }

    CommonHeaderHelpTable? table;
    CommonHeaderHelpTable.Record? current;

    [Layout] readonly Button button = null!;
    [Layout] CommonHeader? commonHeader;

    protected override void OnCreated()
    {
        button.Object.Active = false;
        button.OnOneClick(() =>
        {
            if (current != null) GuideDialog.Open(current.HelpPath);
        });
        commonHeader ??= Object.InParents<CommonHeader>();
        table = ResourceManager.I.LoadObject<CommonHeaderHelpTable>(DataPath);
    }

    protected override void OnEnabled()
    {
        if (table != null) Run(FollowTitle());
    }

    // Waits until the screen is visible.
    IEnumerator FollowTitle()
    {
        var cover = ModalScreenManager.I.GetLoadingHandler();
        while (Object.Scene != World.Scenes.Active || !cover.Hidden) yield return null;
        // With a null title Show isn't called at first, and the button stays hidden as OnCreated
        // left it.
        string? shown = null;
        while (true)
        {
            if (commonHeader?.TitleKey != shown) Show(shown = commonHeader?.TitleKey);
            yield return null;
        }
    }

    void Show(string? titleKey)
    {
        string scene = World.Scenes.Active.Name;
        // Both scene and title must match, since one scene can have several titles.
        current = table!.Records.Find(record => record.SceneName == scene && record.TitleStringKey == titleKey);
        button.Object.Active = current != null;
        if (current is not { IsDisplayOnFirstTransition: true } || !TutorialData.GetTutorialFinished()) return;
        string page = $"{scene}:{titleKey}";
        var saved = Load();
        // The page is recorded only after the dialog has opened; if Open returns null, a later
        // visit tries again.
        if (saved.AlreadyDisplays.Contains(page) || GuideDialog.Open(current.HelpPath) == null) return;
        saved.AlreadyDisplays.Add(page);
        PrefUtil.SetString(PrefsKey, GameJson.Write(saved));
        PrefUtil.Save();
    }

    static SaveData Load() => GameJson.ReadStored<SaveData>(PrefsKey, PrefUtil.GetString(PrefsKey));
}
