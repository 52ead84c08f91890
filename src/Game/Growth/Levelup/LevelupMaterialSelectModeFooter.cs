/*
 * Previews a training from the girl, the other girls and the supplies that Show receives. Show
 * stores those three, builds a Training from them and fills the panel, the price and the stack
 * count. BackToLevelUpScene passes the stored values on to the training scene, so Show has to run
 * first. Clearing is left to subscribers of OnClear.
 */
namespace Quorvin.Scene;

/// Shows what the chosen materials would make of a girl, and leads back to her training.
public sealed class LevelupMaterialSelectModeFooter : Component
{
    [Layout] readonly GrowthPanel panel = null!;
    [Layout] readonly Button confirmButton = null!, clearButton = null!;
    [Layout] readonly Text consumeClubBudgetText = null!, selectedCountText = null!;

    Character? levelupCharacter;
    List<ulong> playerStuff = [];
    List<CharacterMaterial> chosen = [];
    bool preHasPotentialStuff;

    public event Action? OnClear;

    protected override void OnCreated()
    {
        confirmButton.OnOneClick(BackToLevelUpScene);
        clearButton.OnOneClick(() => OnClear?.Invoke());
    }

    public void Show(Character target, List<ulong> stuffs, List<CharacterMaterial> materials)
    {
        if (levelupCharacter != target) panel.Show(target);
        (levelupCharacter, playerStuff, chosen) = (target, stuffs, materials);
        // Ids that no longer lead to a girl drop out of the preview, but stay in the list that
        // goes back to the training scene.
        List<Character> girls = [.. stuffs.Select(Player.Character.GetCharacterById).OfType<Character>()];
        var training = new Training(target, girls, materials, Player.LevelupCampaign.Data?.levelupCampaign);
        panel.Preview(target, training);
        consumeClubBudgetText.Value = $"{training.Price:N0}";
        selectedCountText.Value = $"{materials.Count}/{Training.MostStacks}";
        clearButton.Interactable = materials.Count > 0;
        // Once, the panel turns to them by itself.
        bool hasPotentialStuff = materials.Exists(stack => target.Potential.ContainsLevelup(stack.Potential, target.IsPitcher()));
        if (hasPotentialStuff && !preHasPotentialStuff) panel.ShowPotentials();
        // Once set, the flag stays set, so clearing the choice and choosing again does not turn
        // the panel a second time.
        preHasPotentialStuff |= hasPotentialStuff;
    }

    public void BackToLevelUpScene() => CharacterTrainingScene.ChangeScene(levelupCharacter!.id, playerStuff, chosen);
}
