/*
 * Load empties the grid, picks a cell size and starts Fill, a sequence that adds a card and then
 * waits for the next frame. A fill that is still running is stopped first, or it would go on
 * adding old cards to the new list.
 */
using System.Collections;

namespace Quorvin.GUI;

/// Fills a grid with cards, one per frame, so that many cards don't cause a dropped frame.
public sealed class CharacterIconsSequentialLoader : Component
{
    [Layout] readonly GridViewController gridViewController = null!;
    [Layout] readonly SceneObject characterListItemPrefab = null!;
    [Layout] readonly float loadDelayTime = 0.2f;

    const int Few = 5;
    const float Size = 80, SizeOfFew = 112;

    Sequence? loading;

    public void Load(List<Character> charaList)
    {
        loading?.Stop();
        gridViewController.DeleteAllNode();
        // Up to 5 cards get cells of 112; from 6 on they are 80.
        gridViewController.CachedGrid!.Cell = new(charaList.Count <= Few ? SizeOfFew : Size);
        // Fill runs over many frames, so it gets a copy: a change to the caller's list would break
        // its loop.
        loading = Run(Fill([.. charaList]));
    }

    IEnumerator Fill(List<Character> characters)
    {
        yield return Wait.EndOfFrame;
        foreach (var character in characters)
        {
            var item = characterListItemPrefab.Copy<CharacterListItem>();
            gridViewController.AddNode(item.Object);
            item.SetCharacter(character, skinOn: true);
            item.Get<Button>()?.Interactable = false;
            // Running tweens are ended so that they don't disturb the growth from zero to full
            // size.
            item.Object.KillTweens();
            item.Rect.Scale = System.Numerics.Vector2.Zero;
            item.Rect.ScaleTo(1, loadDelayTime);
            yield return null;
        }
    }
}
