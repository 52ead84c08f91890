using System.Collections;
using System.Numerics;
using Quorvin.Scene.Drill;
using Quorvin.Tutorial;

namespace Quorvin.Scene;

/// The practice grounds: four fields on which girls improve while the player is away.
[TipsTag("common")]
[SceneManifest("Drill", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class DrillScene : SceneBase<DrillScene, DrillScene.Argument>
{
    /// <param name="Improves">The player wants to improve a field.</param>
    /// <param name="Girl">The card that is to practice, if any.</param>
    public sealed record Argument(bool Improves, ulong Girl = 0);

    /// The center of the area that the panels leave free.
    const float FreeMiddle = 368;
    const float SlideSeconds = 0.3f;

    readonly List<DrillPanel> panels = [];
    Vector2 home;
    bool isBulkUseful;

    [Layout] readonly SceneObject ground = null!, shield = null!;
    [Layout] readonly List<DrillFieldPreview> drillFieldPreviews = [];
    [Layout] readonly Button bulkButton = null!, levelUpFieldButton = null!, boostFieldButton = null!;
    [Layout] readonly SceneObject canImprove = null!, campaignPlace = null!;
    [Layout] readonly DrillInBulkView inBulkView = null!;

    [Layout] public DrillFieldView FieldView { get; private set; } = null!;
    [Layout] public DrillMemberProfileSelector ProfileSelector { get; private set; } = null!;
    [Layout] public DrillMemberCardSelector CardSelector { get; private set; } = null!;
    [Layout] public InDrillView InDrillView { get; private set; } = null!;
    [Layout] public DrillResultView ResultView { get; private set; } = null!;
    [Layout] public DrillLevelUpField LevelUpField { get; private set; } = null!;

    /// The player has come back from a screen on top of this one.
    public event Action? OnUnmask;

    public CommonHeader Header => field ??= Object.InChildren<CommonHeader>()!;

    protected override void OnCreated()
    {
        home = ground.Rect.Position;
        shield.Get<Button>().OnOneClick(() => panels.LastOrDefault()?.Back());
        bulkButton.OnOneClick(() => BesidePanels(inBulkView.SendOut));
        levelUpFieldButton.OnOneClick(() => BesidePanels(() => LevelUpField.Show(DrillLevelUpField.Mode.LevelUp)));
        boostFieldButton.OnOneClick(() => BesidePanels(() => LevelUpField.Show(DrillLevelUpField.Mode.Boost)));
    }

    // A player who comes straight from the match that opened the grounds hasn't seen the home screen since.
    protected override void SceneStart(Argument? argument)
    {
        if (!Player.Drill.IsValid()) NetworkManager.I.Connect(new(new DrillsTask()) { OnSuccess = () => SceneStart(argument) });
        else if (Player.Drill.Data!.drillFields.Count == 0)
            NetworkManager.I.Connect(new(new DrillsTask(forceReset: true)) { OnSuccess = () => SceneStart(argument) });
        else
        {
            RefreshPreview();
            if (Player.Drill.NeedTutorial) Run(LeadToAllFields());
            else if (argument is { Improves: true }) LevelUpField.Show(DrillLevelUpField.Mode.LevelUp);
            else if (Player.Drill.WaitingCharacters().Find(card => card.id == argument?.Girl) is { } girl)
                drillFieldPreviews.Find(preview => Player.Drill.Get(preview.DrillFieldId)!.HasRoom)?.Take(girl);
        }
    }

    IEnumerator LeadToAllFields()
    {
        while (SceneManager.I.Requesting) yield return null;
        yield return GuidedTap.On(new() { target = bulkButton.Object, words = "drill1", direction = GuideFingerData.Direction.Down });
        Player.Drill.NeedTutorial = false;
        inBulkView.Show();
    }

    /// Updates everything on the fields.
    public void RefreshPreview()
    {
        drillFieldPreviews.ForEach(preview => preview.Show());
        var places = Player.Drill.Data!.drillFields;
        ShowWhetherToImprove();
        // The button for all fields is useless while only one needs the player.
        isBulkUseful = places.Count(place => place.drill is { Started: false } or { Finished: true }) > 1;
        ShowShield();
        bulkButton.Object.Find<Text>("label").Value = Localize.I.Get(DrillInBulkView.SomeAreBack ? "DrillCollectAll" : "DrillAll");
    }

    public void ShowWhetherToImprove() => canImprove.Active = Player.Drill.Data!.drillFields.Exists(place => place.IsAffordable);

    public void ShowSigns(bool signs, bool boosts)
    {
        drillFieldPreviews.ForEach(preview => preview.ShowSigns(signs, boosts));
        campaignPlace.Active = signs;       // its place is needed for the question which field to choose
    }

    public DrillFieldPreview PreviewOf(int drillFieldId) => drillFieldPreviews.Find(preview => preview.DrillFieldId == drillFieldId)!;

    /// Moves the fields so that this one is visible beside the panels, or back.
    public void LookAt(DrillFieldPreview? place)
    {
        ground.KillTweens();
        ground.Rect.MoveTo(home with { X = home.X + (place == null ? 0 : FreeMiddle - place.Middle) }, SlideSeconds).Ease(Ease.OutCubic);
    }

    /// The buttons stay visible beside open panels. A press closes the panels first.
    void BesidePanels(Action act)
    {
        for (int open = panels.Count; open > 0 && IsCovered; open--) panels[^1].Back();
        if (!IsCovered) act();
    }

    bool IsCovered => panels is [.., { LetsTapsThrough: false }];

    internal void Opened(DrillPanel panel)
    {
        panels.Remove(panel);
        panels.Add(panel);
        ShowShield();
    }

    internal void Closed(DrillPanel panel)
    {
        panels.Remove(panel);
        ShowShield();
    }

    void ShowShield()
    {
        shield.Active = IsCovered;
        bulkButton.Object.Active = isBulkUseful && !IsCovered;      // a panel would cover half of it
    }

    public override void SceneBackKeyDelegate()
    {
        if (panels is [.., var top]) top.Back();
        else base.SceneBackKeyDelegate();
    }

    public override void Unmask()
    {
        base.Unmask();
        OnUnmask?.Invoke();
    }
}
