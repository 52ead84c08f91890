using System.Collections;
using System.Numerics;
using Quorvin.Characters;
using Quorvin.Dirarorev;
using R3;
using SkiaSharp;

namespace Quorvin.Skit;

/// Plays a skit: small talk of a few faces before some place, and the answers of the player.
public sealed class SkitController : Component, IPointerWheel
{
    const string SkitScriptPath = "Skit/SheetAsset/", BgPrefabPath = "Episode/Prefab/", BaseFileName = "skit";

    /// So many have room beside each other. Those who only look on don't fill it up further.
    const int SideBySide = 4;

    [Layout] readonly SkitMessage skitMessage = null!;
    [Layout] readonly SceneObject namePlate = null!, nextMark = null!;
    [Layout] readonly Text characterName = null!;
    [Layout] readonly SkitSelection skitSelection = null!;
    [Layout] readonly SkitFaceController skitFaces = null!;
    [Layout] readonly Button screenButton = null!;
    [Layout] readonly Button? skipButton;
    [Layout] readonly List<AnimDuration> animations = [];
    [Layout] readonly Animator messageAnimation = null!;
    [Layout] readonly float showWaitTime, characterIconWaitTime, hideAnimationWaitTime, nameTextFadeTime;
    [Layout] readonly SKColor beforeNameTextColor, endNameTextColor;
    [Layout] readonly TemplatePathPresenter backGroundBase = null!;

    readonly List<int> selectedOptionIds = [];
    IReadOnlyList<SkitScript> currentSkitScriptTable = [];
    Vector2 namePlace;
    Sequence? play;
    int currentScriptIndex;

    /// The last row has been passed; the window is still to close.
    public event Action? OnCompleteScript;

    /// It is over, and gone.
    public event Action? OnComplete;

    /// The answers, in the order in which they were given. Another skit begins anew.
    public IReadOnlyList<int> SelectedOptionIds => selectedOptionIds;

    /// What has been said so far, with the answers.
    public List<SkitScript> Heard => currentSkitScriptTable.Take(currentScriptIndex + 1).ToList().GetLoggableScripts(selectedOptionIds);

    /// The last answer that means something on the journey, or -1.
    public int SelectionMasterId { get; private set; } = -1;

    /// Passes over everything up to the next choice.
    public bool SkipUtilChoice { get; set; }

    /// Over places for which the skit names no hour.
    public CommonDef.BackgroundTimeSlot Sky { private get; set; } = CommonDef.BackgroundTimeSlot.Daylight;

    /// They look on without a word.
    public IEnumerable<int> Company { private get; set; } = [];

    /// Between how many the player can choose now.
    public int Answers => skitSelection.Answers;

    /// A line is there, and the next one waits for the player.
    public bool TapWait
    {
        get;
        private set
        {
            field = value;
            nextMark.Active = value;
        }
    }

    /// Null when there is no such skit.
    public static SkitScriptTable? LoadScriptTable(int id) => LoadScriptTable($"{BaseFileName}{id:D7}");
    public static SkitScriptTable? LoadScriptTable(string filename) => ResourceManager.I.LoadObject<SkitScriptTable>(SkitScriptPath + filename);

    protected override void OnCreated()
    {
        namePlace = namePlate.Rect.Position;
        screenButton.Own(screenButton.Object.GetOrAdd<PressStreams>().Pressed.Subscribe(_ => Tap()));
        skipButton.OnOneClick(() =>
        {
            ForceTap();
            OnCompleteScript?.Invoke();
            Finish();
        });
        Watch(() => skitSelection.Object.Active, asks => skipButton?.OpenUnless(asks ? "DramaAnswerFirst" : null));
    }

    public void OnWheel(PointerEvent e)
    {
        if (e.Wheel < 0) Tap();
    }

    // The first one shows the whole line, the second leads on.
    void Tap()
    {
        skitMessage.OnTap();
        ForceTap();
    }

    /// Whoever waits behind a whole line goes on.
    public void ForceTap() => TapWait = false;

    /// What the girls wear, if they come from somewhere.
    public void Dress(string outfit) => skitFaces.Dress(outfit);

    public void PlaySkit(int id)
    {
        Log.Info($"Play Skit : {BaseFileName}{id}");
        StartScript(LoadScriptTable(id));
    }

    public void PlaySkit(string filename) => StartScript(LoadScriptTable(filename));

    public void StartScript(SkitScriptTable? table)
    {
        if (table == null) Log.Error("The skit has no script");
        play?.Stop();
        currentSkitScriptTable = table?.Scripts ?? [];
        selectedOptionIds.Clear();
        (SelectionMasterId, SkipUtilChoice, TapWait) = (-1, false, false);
        skitSelection.Hide();
        skitFaces.Clear();
        ShowText("", "");
        ShowBackground("");
        foreach (var animation in animations)
        {
            animation.Reset();
            animation.Play(isReverse: true);
        }
        Object.Active = true;
        play = Run(table == null ? End() : Play());
    }

    IEnumerator End()
    {
        yield return null;
        OnCompleteScript?.Invoke();
        Finish();
    }

    void Finish()
    {
        OnComplete?.Invoke();
        Object.Active = false;
    }

    IEnumerator Play()
    {
        var rows = currentSkitScriptTable;
        yield return DownloadBackgrounds(rows);

        bool autoFaces = true;
        for (currentScriptIndex = 0; currentScriptIndex < rows.Count && rows[currentScriptIndex] is { IsCommand: true } row; currentScriptIndex++)
        {
            yield return ExecuteCommandScript(row);
            autoFaces &= !row.IsFaceCommand;
        }
        yield return null;

        foreach (var animation in animations) animation.Play(isReverse: false);
        yield return Wait.Seconds(showWaitTime);
        if (autoFaces)
        {
            var speakers = GetFaceProfileIds(rows);
            skitFaces.SetCharacters([.. speakers.Union(Company).Take(Math.Max(speakers.Count, SideBySide))]);
        }
        skitFaces.Prepare(rows);
        yield return skitFaces.Appear(true);
        yield return Wait.Seconds(characterIconWaitTime);

        for (; currentScriptIndex < rows.Count; currentScriptIndex++)
        {
            var row = rows[currentScriptIndex];
            if (row.IsCommand) yield return ExecuteCommandScript(row);
            else if (row.IsJumpFlagTag) JumpTo(row.JumpFlagName);
            else if (!SkipUtilChoice)
            {
                ExecuteScript(row);
                yield return Wait.Until(() => skitMessage.End || SkipUtilChoice);
                TapWait = !SkipUtilChoice;
                yield return Wait.While(() => TapWait);
            }
        }
        yield return Close();
    }

    IEnumerator Close()
    {
        ShowText("", "");
        OnCompleteScript?.Invoke();
        foreach (var animation in animations) animation.Play(isReverse: true);
        messageAnimation.SetBool("Out", true);
        yield return skitFaces.Appear(false);
        yield return Wait.Seconds(hideAnimationWaitTime);
        Finish();
    }

    // Those that come with the game are here already.
    static Wait? DownloadBackgrounds(IEnumerable<SkitScript> rows)
    {
        string[] paths = [.. rows.Where(row => row.IsChangeBgCommand).Select(row => BgPrefabPath + row.BgId)];
        return paths.Length == 0 || !AssetBundleManager.IsManifestEnabled ? null
            : Wait.For(done => AssetBundleManager.DownloadAssetBundlesByResourcePaths(paths, done, loadingScreenType: LoadingScreen.ScreenType.Opaque));
    }

    static List<int> GetFaceProfileIds(IEnumerable<SkitScript> rows) => [.. rows.Select(row => row.profileId).Where(id => id > 0).Distinct()];

    // The flag's own row does nothing, so the next one follows. Without the flag play goes on behind the jump.
    void JumpTo(string flag)
    {
        if (currentSkitScriptTable.FindIndexOfFlag(flag) is >= 0 and var index) currentScriptIndex = index;
    }

    void ExecuteScript(SkitScript row)
    {
        ShowText(row.CharacterName, row.Talk);
        namePlate.StandUnder(skitFaces.PlaceOf(row.profileId), namePlace);
        skitFaces.SetFace(row.profileId, row.face);
        skitFaces.Talk(row.profileId, row.effect);
    }

    void ShowText(string name, string line)
    {
        if (name != characterName.Value)
        {
            (characterName.Value, characterName.Colour) = (name, beforeNameTextColor);
            characterName.ColourTo(endNameTextColor, nameTextFadeTime);
        }
        namePlate.Active = name != "";
        skitMessage.SetSerif(line);
    }

    IEnumerator ExecuteCommandScript(SkitScript row)
    {
        if (row.IsChangeBgCommand) ChangeBg(row.BgId, row.BgTime);
        else if (row.IsFaceCommand) ChangeFaces(row);
        else if (row.IsSelectionCommand) yield return Choose(row);
    }

    void ChangeFaces(SkitScript row)
    {
        if (row.FaceType == SkitScript.FaceCommandType.Remove) skitFaces.RemoveFace(row.FaceId);
        if (row.FaceType != SkitScript.FaceCommandType.Add) return;
        skitFaces.AddFace(row.FaceId);
        skitFaces.SetPos();
    }

    IEnumerator Choose(SkitScript row)
    {
        SkipUtilChoice = false;
        var choice = row.Selection;
        if (choice.options.Count == 0) yield break;
        ShowText(row.Asker, "");
        skitFaces.StandAside(true);
        namePlate.StandUnder(skitFaces.PlaceOf(row.profileId), namePlace);
        skitFaces.SetFace(row.profileId, row.face);
        skitFaces.Talk(-1, -1);
        skitSelection.Show(choice.talk, choice.options);
        yield return Wait.While(() => skitSelection.IsSelectionWaiting);

        int chosen = skitSelection.SelectedOptionId;
        selectedOptionIds.Add(chosen);
        if (skitSelection.SelectionMasterId > 0) SelectionMasterId = skitSelection.SelectionMasterId;
        JumpTo(choice.options.Find(option => option.id == chosen).jumpFlag);
        skitSelection.Hide();
        skitFaces.StandAside(false);
    }

    void ChangeBg(string bgId, string time)
    {
        string path = BgPrefabPath + bgId;
        if (backGroundBase.TemplatePath == path) return;
        ShowBackground(path);
        if (backGroundBase.Content == null) Log.Error($"[Skit] {path} was not found");
        backGroundBase.GetContent<SimpleBGController>()?.SetTimeSlot(Enum.TryParse(time, out CommonDef.BackgroundTimeSlot slot)
            && Enum.IsDefined(slot) ? slot : Sky);
    }

    // It presents at once only when it is switched on.
    void ShowBackground(string path)
    {
        backGroundBase.Object.Active = false;
        backGroundBase.TemplatePath = path;
        backGroundBase.Object.Active = path != "";
        backGroundBase.GetContent<SimpleBGController>()?.Cleared = false;       // snow lies there as in the town around it
        // Nobody moves the camera here as in a drama, so the place can reach the edges of any window. People and their things keep their size.
        foreach (var visual in backGroundBase.Object.AllInChildren<Visual>(inactive: true))
            visual.FillsWindow = visual.Rect.Size is { X: >= Screen.Width, Y: >= Screen.Height };
        if (backGroundBase.Content is not { } place) return;
        string[] speakers = [.. GetFaceProfileIds(currentSkitScriptTable).Concat(Company).Select(PersonIds.Of)];
        foreach (var girl in place.AllInChildren<SmallFigure>().Where(girl => speakers.Contains(girl.Person))) girl.Object.Active = false;
        if (CommandPrefab.Crowd(place, 1) is not { } people) return;
        people.Get<Bystanders>()?.Elsewhere = speakers;
        people.Active = true;
    }
}
