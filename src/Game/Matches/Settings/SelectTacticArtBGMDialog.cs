using System.Collections;

namespace Quorvin.Scene.MatchSetting;

/// Asks for which girls' tactic arts the music changes. The argument lists all candidates and whether each is selected; the
/// result lists the selected ones.
public sealed class SelectTacticArtBGMDialog : DialogBase<SelectTacticArtBGMDialog, (int CharacterId, bool Selected)[], int[]>
{
    const float GrowSeconds = 0.2f;

    [Layout] readonly GridViewController gridViewController = null!;
    [Layout] readonly SceneObject characterListItemPrefab = null!, noURCharacterText = null!;
    [Layout] readonly Button submitButton = null!, cancelButton = null!;

    readonly List<(int Id, CharacterListItem Item)> characterListItems = [];

    protected override void OnCreated()
    {
        submitButton.OnOneClick(() => Close([.. characterListItems.Where(entry => entry.Item.IsSelected).Select(entry => entry.Id)]));
        cancelButton.OnOneClick(Close);
    }

    public override void Show((int CharacterId, bool Selected)[] characters)
    {
        characterListItems.Clear();
        gridViewController.DeleteAllNode();
        noURCharacterText.Active = characters.Length == 0;
        submitButton.Interactable = false;
        Run(LoadIcons(characters));
    }

    /// Icons that aren't loaded yet would count as not selected, so the button waits for all of them.
    IEnumerator LoadIcons((int CharacterId, bool Selected)[] characters)
    {
        foreach (var (id, selected) in characters)
        {
            var item = characterListItemPrefab.Copy<CharacterListItem>(gridViewController.Object);
            item.SetCharacter(Player.Character.Characters.First(card => card.characterId == id), skinOn: true);
            item.SetConditionActive(false);
            item.IsSelected = selected;
            gridViewController.AddNode(item.Object);
            characterListItems.Add((id, item));
            item.Rect.Scale = new(0);
            item.Rect.ScaleTo(1, GrowSeconds);
            yield return null;
        }
        submitButton.Interactable = characters.Length > 0;
    }
}
