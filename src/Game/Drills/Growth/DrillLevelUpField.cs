/*
 * Lets the player tap a field and opens the detail menu that fits the current mode. Show sets the
 * mode, which Refresh, Open and Return read later. Open narrows the screen to one field, and
 * Return undoes this whatever the menu answers. Back restores the header and the signs that Show
 * has changed, so the panel must be left through it.
 */
namespace Quorvin.Scene.Drill;

/// Lets the player choose a field to improve, or to put drinks on.
public sealed class DrillLevelUpField : DrillPanel
{
    public enum Mode { LevelUp, Boost }

    const string TitleKey = "Drill";

    [Layout] readonly List<DrillLevelUpFieldPreview> drillLevelUpFieldPreviews = [];
    [Layout] readonly DrillLevelUpFieldDetailMenu drillLevelUpFieldDetailMenu = null!;
    [Layout] readonly DrillBoostFieldDetailMenu drillBoostFieldDetailMenu = null!;
    [Layout] readonly Button besideButton = null!;
    [Layout] readonly Text guide = null!;
    [Layout] readonly SceneObject guidePlate = null!;

    Mode currentMode;

    public override bool LetsTapsThrough => true;

    protected override void OnCreated()
    {
        besideButton.OnOneClick(Back);
        // The loop variable is new in each round, so each handler keeps its own preview.
        foreach (var preview in drillLevelUpFieldPreviews) preview.OnClick = () => Open(preview.DrillFieldId);
    }

    public void Show(Mode mode)
    {
        currentMode = mode;
        guide.Value = Localize.I.Get(mode == Mode.Boost ? "DrillChooseForDrinks" : "DrillChooseToImprove");
        guidePlate.Active = true;
        Enter();
        Screen.Header.SetTitle(mode == Mode.Boost ? "DrillBoostField" : "DrillLevelUpField");
        Refresh();
    }

    /// <summary>
    /// Also called by the level-up menu during its celebration, before Return runs.
    /// </summary>
    public void Refresh()
    {
        drillLevelUpFieldPreviews.ForEach(preview => preview.Refresh(currentMode));
        Screen.ShowSigns(signs: false, boosts: currentMode == Mode.Boost);
    }

    public override void Back()
    {
        Screen.Header.SetTitle(TitleKey);
        Screen.ShowSigns(signs: true, boosts: true);
        Exit(turnOff: true);
    }

    void Open(int drillFieldId)
    {
        Screen.LookAt(Screen.PreviewOf(drillFieldId));
        guidePlate.Active = false;      // the fields would otherwise push it below the buttons
        // Otherwise the other balloons would stick out from behind the panel.
        foreach (var preview in drillLevelUpFieldPreviews) preview.Calls = preview.DrillFieldId == drillFieldId;
        if (currentMode == Mode.Boost) drillBoostFieldDetailMenu.Show(drillFieldId, Return);
        else drillLevelUpFieldDetailMenu.Show(drillFieldId, Return);
    }

    void Return(bool isChanged)
    {
        Screen.LookAt(null);
        guidePlate.Active = true;
        foreach (var preview in drillLevelUpFieldPreviews) preview.Calls = true;
        // Without a change, the previews and balloons are still right.
        if (!isChanged) return;
        Screen.RefreshPreview();
        Refresh();
        // Drinks end the choice, while after a level-up it stays open for the next field.
        if (currentMode == Mode.Boost) Back();
    }
}
