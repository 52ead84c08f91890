using System.Collections;
using System.Numerics;
using Quorvin.Characters;
using Quorvin.Dirarorev;
using R3;
using SkiaSharp;

namespace Quorvin.Skit;

/// Plays a skit: a short dialog between a few faces in front of a background, with answers of the player.
public sealed class SkitController : Component, IPointerWheel
{
    const string SkitScriptPath = "Skit/SheetAsset/", BgPrefabPath = "Episode/Prefab/", BaseFileName = "skit";

    /// The number of girls who fit side by side. Silent onlookers aren't added beyond it.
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

    /// The last row is done, but the window is still open.
    public event Action? OnCompleteScript;

    /// The skit is over, and its window is closed.
    public event Action? OnComplete;

    /// The answers in order. Cleared when another skit starts.
    public IReadOnlyList<int> SelectedOptionIds => selectedOptionIds;

    /// The lines so far, including the answers.
    public List<SkitScript> Heard => currentSkitScriptTable.Take(currentScriptIndex + 1).ToList().GetLoggableScripts(selectedOptionIds);

    /// The last answer that has an effect on the journey, or -1.
    public int SelectionMasterId { get; private set; } = -1;

    /// Skips to the next choice.
    public bool SkipUtilChoice { get; set; }

    /// The time of day for places where the skit doesn't set one.
    public CommonDef.BackgroundTimeSlot Sky { private get; set; } = CommonDef.BackgroundTimeSlot.Daylight;

    /// Girls who are present without speaking.
    public IEnumerable<int> Company { private get; set; } = [];

    /// The number of answers that the player can choose from now.
    public int Answers => skitSelection.Answers;

    /// A line is complete, and the skit waits for the player.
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

    // The first tap completes the line, the second leads on.
    void Tap()
    {
        skitMessage.OnTap();
        ForceTap();
    }

    /// Leads on if the line is complete.
    public void ForceTap() => TapWait = false;

    /// Sets the clothes of the girls.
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

    // Backgrounds that are included in the game need no download.
    static Wait? DownloadBackgrounds(IEnumerable<SkitScript> rows)
    {
        string[] paths = [.. rows.Where(row => row.IsChangeBgCommand).Select(row => BgPrefabPath + row.BgId)];
        return paths.Length == 0 || !AssetBundleManager.IsManifestEnabled ? null
            : Wait.For(done => AssetBundleManager.DownloadAssetBundlesByResourcePaths(paths, done, loadingScreenType: LoadingScreen.ScreenType.Opaque));
    }

    static List<int> GetFaceProfileIds(IEnumerable<SkitScript> rows) => [.. rows.Select(row => row.profileId).Where(id => id > 0).Distinct()];

    // Continues at the flag, whose own row does nothing. Without such a flag, the skit continues after the jump.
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
            (characterName.Value, characterName.Color) = (name, beforeNameTextColor);
            characterName.ColorTo(endNameTextColor, nameTextFadeTime);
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

    // The picture is shown at once only if the object is active.
    void ShowBackground(string path)
    {
        backGroundBase.Object.Active = false;
        backGroundBase.TemplatePath = path;
        backGroundBase.Object.Active = path != "";
        backGroundBase.GetContent<SimpleBGController>()?.Cleared = false;       // keeps the snow, as in the town around it
        // In a skit the camera doesn't move, so the place can fill a window of any shape. People and objects keep their size.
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
