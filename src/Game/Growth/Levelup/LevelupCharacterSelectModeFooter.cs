/*
 * Lets the player pick girls in the character list to be used up in another girl's training.
 * OnModeEnter takes over the ids from the argument, and every later change goes through Select,
 * which replaces the list and predicts the outcome anew. ShowNumbers marks the picks in the list.
 * Return hands the picks and the unchanged materials back to the training scene, both on
 * confirming and on going back.
 */
namespace Quorvin.Scene;

/// Selects the girls who are used up for another one.
public sealed class LevelupCharacterSelectModeFooter : CharacterListViewFooter
{
    public sealed record Argument(ulong BaseCharacterId, List<ulong> StuffCharacterIds, List<CharacterMaterial> SelectedMaterials);

    [Layout] readonly GridViewControllerForCharaList listController = null!;
    [Layout] readonly Button confirmButton = null!, clearButton = null!;
    [Layout] readonly Text selectedCountText = null!, consumeClubBudgetText = null!, expText = null!, levelText = null!, spilledExpText = null!;

    /// <summary>
    /// Kept in the order of the taps, which gives each girl her number in the list.
    /// </summary>
    List<ulong> selectedItems = [];

    CharacterListScene View => field ??= Object.InParents<CharacterListScene>()!;
    Argument Asked => View.GetArg.levelup!;

    protected override void OnCreated()
    {
        confirmButton.OnOneClick(Return);
        clearButton.OnOneClick(() => Select([]));
    }

    public override void OnModeEnter()
    {
        decoration!.levelUpTargetCharacterId = Asked.BaseCharacterId;
        base.OnModeEnter();
        Select([.. Asked.StuffCharacterIds]);
    }

    public override void OnModeExit()
    {
        base.OnModeExit();
        // Select reads the argument through Asked, so it may run only while the scene still has
        // one.
        if (View.GetArg.levelup != null) Select([]);
    }

    public override void OnItemSelected(CharacterListItemRectangular charaItem)
    {
        // A tap on a girl with any hold changes nothing, and doesn't remove her either.
        if (charaItem.CharacterListStatus?.Chara is not { } girl || PlayerClubLife.I.HoldOn(girl) != Hold.None) return;
        if (selectedItems.Contains(girl.id)) Select([.. selectedItems.Where(id => id != girl.id)]);
        else if (selectedItems.Count < Training.MostGirls) Select([.. selectedItems, girl.id]);
        else PassingNote.Show(Localize.I.Format("MostChosen", Training.MostGirls), "InfoToast");
    }

    /// Excludes the girl herself, and cards that are only for sale.
    public override void OnCharacterListChangeStarted() =>
        View.GetCharacterList().RemoveAll(card => card.id == Asked.BaseCharacterId || card.CharacterMaster?.sellStuffCharacter == true);

    public override void OnCharacterListChangeEnded() => ShowNumbers();

    public override void OnBack() => Return();

    /// Girls who were locked in their details can't be used up.
    public override void OnUpdateLockFlag(ICharacter changed)
    {
        // This also drops girls whom the player no longer has.
        Select([.. selectedItems.Where(id => Player.Character.GetCharacterById(id) is { } girl && PlayerClubLife.I.HoldOn(girl) == Hold.None)]);
        base.OnUpdateLockFlag(changed);
    }

    void Return() => CharacterTrainingScene.ChangeScene(Asked.BaseCharacterId, selectedItems, Asked.SelectedMaterials);

    void Select(List<ulong> ids)
    {
        selectedItems = ids;
        // The marks are updated even if the girl to be trained isn't found. Only the prediction
        // below needs her.
        ShowNumbers();
        if (Player.Character.GetCharacterById(Asked.BaseCharacterId) is not { } target) return;
        var training = new Training(target, [.. ids.Select(Player.Character.GetCharacterById).OfType<Character>()], Asked.SelectedMaterials,
            Player.LevelupCampaign.Data?.levelupCampaign);
        var progress = new LevelProgress(target, training.Experience);
        selectedCountText.Value = $"{ids.Count}/{Training.MostGirls}";
        expText.Value = $"{training.Experience:N0}";
        // With a maximum of 40, a girl at level 20 who reaches 25 shows "20 → 25", but one who
        // reaches 40 shows only the words for the maximum.
        levelText.Value = progress.Level < target.GetMaxLevel() ? $"{target.level} → {progress.Level}" : Localize.I.Get("LevelMax");
        consumeClubBudgetText.Value = $"{training.Price:N0}";
        spilledExpText.Value = progress.Spilled > 0 ? Localize.I.Format("LevelUpSpilledExp", $"{progress.Spilled:N0}") : "";
        clearButton.OpenUnless(ids.Count > 0 ? null : "NobodyChosenYet");
    }

    void ShowNumbers()
    {
        foreach (var element in listController.GetCharacterElements())
        {
            // Places count from 0 and the shown numbers from 1, so the second pick gets 2. A girl
            // who isn't picked has place -1, which gives number 0 and no mark.
            int place = element.Chara is { } girl ? selectedItems.IndexOf(girl.id) : -1;
            (element.DeleteFlagNumber, element.IsDeleteTarget) = (place + 1, place >= 0);
        }
        listController.ClearAllTargetObject();
    }
}
