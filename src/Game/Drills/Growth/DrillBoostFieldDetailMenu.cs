/*
 * Lets the player choose how many drinks to put on a field, and sends the choice to the server.
 * Show picks the field and proposes one drink. The arrows and each refresh go through Select,
 * which limits the amount and updates all texts and buttons that depend on it. The panel answers
 * false through Back, and true only after the request has succeeded.
 */
namespace Quorvin.Scene.Drill;

/// Adds drinks to a field, each for one drill. Answers whether the player did.
public sealed class DrillBoostFieldDetailMenu : DrillPanel<bool>
{
    const int MaxSelectCount = 999;

    [Layout] readonly DrillMenuRarityView head = null!;
    [Layout] readonly Text boostEffectText = null!, remainingEffectNumText = null!, selectAmountText = null!, haveAmountText = null!, resultAmountText = null!;
    [Layout] readonly SceneObject remainingEffectNumViewParent = null!, result = null!;
    [Layout] readonly GiftableObjectIconWithObtainingRoute requiredItemIcon = null!;
    [Layout] readonly Button useButton = null!, closeButton = null!;
    [Layout] readonly UpDownToggleButton upArrow = null!, downArrow = null!;

    int selected;

    DrillField Model { get; set; } = null!;

    static Item BoostItem => Player.Item.GetRequireItem(ItemType.Medal, SharedConstants.I.drill.boost.itemMedalId);
    static int AddBoostCount => SharedConstants.I.drill.boost.count;

    protected override void OnCreated()
    {
        closeButton.OnOneClick(Back);
        useButton.OnOneClick(Use);
        upArrow.SetPush(() => Select(selected + 1));
        downArrow.SetPush(() => Select(selected - 1));
        // The handler stays subscribed while the panel is closed, hence the check.
        Screen.OnUnmask += () =>
        {
            if (Object.Active) Refresh();
        };
    }

    public override void Back() => Close(false);

    public void Show(int drillFieldId, Action<bool> then)
    {
        Open(then);
        Model = Player.Drill.Get(drillFieldId)!;
        head.Set(drillFieldId, Localize.I.Get("DrillBoostField"), Localize.I.Get("DrillBoostWords"));
        boostEffectText.Value = Localize.I.Format("DrillBoostEffect", AddBoostCount);
        remainingEffectNumViewParent.Active = Model.IsBoosted();
        remainingEffectNumText.Value = Localize.I.Format("DrillBoostRemain", Model.remainBoostCount);
        // Only a proposal: Refresh passes it to Select, which lowers it to 0 if the player has no
        // drinks.
        selected = 1;
        Refresh();
    }

    // The player may have received drinks in the meantime.
    void Refresh()
    {
        var drinks = BoostItem;
        requiredItemIcon.Set(drinks.GiftableType, drinks.ItemId, drinks.Amount == 0);
        // Selects the same amount again to fit it to the new stock. A selection of 0 stays 0 when
        // drinks arrive, but the up arrow opens.
        Select(selected);
    }

    /// At most as many as the player has.
    void Select(int amount)
    {
        // With 3 drinks held, asking for 4 selects 3 and leaves 0. With 1200 held, the selection
        // ends at 999 and 201 remain.
        int held = BoostItem.Amount, most = Math.Min(held, MaxSelectCount);
        selected = Math.Clamp(amount, 0, most);
        (haveAmountText.Value, selectAmountText.Value) = ($"{held}", $"{selected}");
        resultAmountText.Value = (held - selected).UpTo(MaxSelectCount);
        result.Active = selected > 0;
        // The text is the reason why the button is closed, and null opens it. With nothing
        // selected, the reason depends on whether there are drinks to select at all.
        useButton.OpenUnless(selected > 0 ? null : held > 0 ? "NothingChosenYet" : "DrillBoostNone");
        downArrow.SetState(selected > 0);
        upArrow.SetState(selected < most);
    }

    void Use() => NetworkManager.I.Connect(new(new DrillFieldBoostTask(Model.drillFieldId, selected)) { OnSuccess = () => Close(true) });
}
