/*
 * Shows the state of one field on the map and leads the player through its drill, from choosing
 * members to collecting the result and choosing again. ChangeView and Take pick the first panel by
 * the drill's Started and Finished flags. Each panel answers through a callback that opens the
 * next panel or calls Leave. Enter turns the screen to this field and only Leave turns it back, so
 * each path through the callbacks has to end there.
 */
namespace Quorvin.Scene.Drill;

/// A field with the girls who practice on it. A tap opens the panel that fits its state.
public sealed class DrillFieldPreview : DrillUiAnimationGadgetBase
{
    /// From this level on, the field has a flag.
    const int FlagLevel = 3;

    [Layout] readonly DrillSdCharacterMotionController sdCharacterMotion = null!;
    [Layout] readonly DrillEquipmentVisibleController equipmentVisibleController = null!;
    [Layout] readonly SceneObject sign = null!, exclamationMark = null!, finishedMark = null!, boostEffect = null!, flags = null!;
    [Layout] readonly Button viewButton = null!;
    [Layout] readonly Text fieldName = null!, drillTitle = null!, timeLeft = null!;

    [Layout] public int DrillFieldId { get; private set; }

    /// Its horizontal position on the screen.
    [Layout] public float Middle { get; private set; }

    /// <summary>
    /// Looked up at each access, so a callback that runs after a request sees the field as it is
    /// then.
    /// </summary>
    DrillField Model => Player.Drill.Get(DrillFieldId)!;

    protected override void OnCreated()
    {
        viewButton.OnOneClick(ChangeView);
        // Reads the field with a null check instead of through Model, so a field without data
        // hides the label rather than throwing. The text is null before the start and after the
        // end too.
        Watch(() => Player.Drill.Get(DrillFieldId)?.drill is { Started: true, Finished: false } drill ? TimeLeft.ToWait(drill.RemainTime) : null, left =>
        {
            timeLeft.Object.Active = left != null;
            timeLeft.Value = left ?? "";
        });
    }

    public void Show()
    {
        var drill = Model.drill!;
        // False both before the start and after the end. A finished drill therefore shows the
        // exclamation mark as well as the finished mark.
        bool inDrill = drill is { Started: true, Finished: false };
        sdCharacterMotion.Show(drill);
        (exclamationMark.Active, finishedMark.Active, drillTitle.Object.Active) = (!inDrill, drill is { Started: true, Finished: true }, inDrill);
        drillTitle.Value = drill.DrillMaster?.title ?? "";
        fieldName.Value = Model.NameWithStars;
        equipmentVisibleController.ShowEquipments(Model.level);
        ShowFlags();
        ShowSigns(sign: true, boost: true);
    }

    /// Shows the field's sign and its remaining drinks.
    public void ShowSigns(bool sign, bool boost) => (this.sign.Active, boostEffect.Active) = (sign, boost && Model.IsBoosted());

    /// Lets the equipment of the latest level appear.
    public void SpawnEquipments()
    {
        // Expects the level to have risen already. Going from level 2 to 3, the first piece is
        // active and stays still, while the second one appears.
        equipmentVisibleController.SpawnEquipments(Model.level);
        ShowFlags();
    }

    void ShowFlags() => flags.Active = Model.level >= FlagLevel;

    public override void Enter()
    {
        base.Enter();
        Screen.LookAt(this);
    }

    void Leave()
    {
        // The field stays on the map, so only the animation plays and the object remains active.
        Exit(turnOff: false);
        Screen.LookAt(null);
    }

    void ChangeView()
    {
        Enter();
        if (!Model.drill!.Started) Prepare(null);
        else if (Model.drill.Finished) DrillFinishConfirmDialog.Confirm(DrillFieldId, ends =>
        {
            if (ends) Collect();
            else Look();
        });
        else Look();
    }

    /// Chooses her for the next drill here, together with others who suit the field.
    public void Take(Character girl)
    {
        Enter();
        // The old drill has to be collected first. She is handed along, and Collect brings her to
        // Prepare afterwards.
        if (Model.drill!.Started) Collect(girl);
        else Prepare(CompanyOf(girl));
    }

    /// <summary>
    /// She comes first and is also passed as already chosen, so that the others are picked to go
    /// with her.
    /// </summary>
    List<ICharacter> CompanyOf(Character girl) => [girl, .. Model.RecommendCharacters(Player.Drill.WaitingCharacters(), [girl])];

    void Prepare(List<ICharacter>? members) => Screen.FieldView.Show(DrillFieldId, members, started =>
    {
        Leave();
        if (started) Screen.RefreshPreview();
    });

    void Look() => Screen.InDrillView.Show(DrillFieldId, next =>
    {
        if (next == InDrillView.InDrillViewNextState.Finish)
        {
            Collect();
            return;
        }
        Leave();
        // After a cancelled drill the preview would still show the old state. Other ways of
        // closing the view need no refresh here.
        if (next == InDrillView.InDrillViewNextState.Cancel) Screen.RefreshPreview();
    });

    /// <summary>
    /// A null answer ends the visit, anything else leads straight to the next drill. Without a
    /// requested girl, the members from the answer are proposed again in their order, and OfType
    /// drops those who can't be found.
    /// </summary>
    void Collect(Character? next = null) => Screen.ResultView.Show([DrillFieldId], isBulk: false, members =>
    {
        Screen.RefreshPreview();
        if (members == null) Leave();
        else Prepare(next != null ? CompanyOf(next) : [.. Player.Character.GetCharacterByIdKeepOrder(members).OfType<Character>()]);
    });
}
