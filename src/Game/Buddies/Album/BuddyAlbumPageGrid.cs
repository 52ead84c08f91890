/*
 * Spreads one page's profiles over the portrait slots of the leaves. The slots are copies of one
 * item, made by the first fill and reused by later ones, and their presses leave through OnSelect.
 */
using CharacterProfile = Quorvin.Model.Master.CharacterProfile;

namespace Quorvin.Scene.BuddyAlbum;

/// The portraits on two facing pages, the left one first.
public sealed class BuddyAlbumPageGrid : Component
{
    readonly List<BuddyAlbumCharacterItem> itemList = [];

    [Layout] readonly SceneObject item = null!;
    [Layout] readonly List<SceneObject> leaves = [];
    [Layout] readonly int itemsPerLeaf = 1;

    public int ItemCount => leaves.Count * itemsPerLeaf;
    public Action<CharacterProfile>? OnSelect { get; set; }

    public void SetCharacterProfileList(List<CharacterProfile> profiles)
    {
        while (itemList.Count < ItemCount)
        {
            // The quotient picks the leaf: with 6 items per leaf, items 0 to 5 go to leaf 0 and
            // item 6 begins leaf 1.
            var added = item.Copy<BuddyAlbumCharacterItem>(leaves[itemList.Count / itemsPerLeaf]);
            added.OnClick = profile => OnSelect?.Invoke(profile);
            itemList.Add(added);
        }
        // Slots beyond the end of a short list get null, so they don't keep a girl of the page
        // before.
        foreach (var (i, portrait) in itemList.Index()) portrait.SetCharacterProfile(profiles.ElementAtOrDefault(i));
    }

    public void SetFirstCharacterProfile(CharacterProfile? profile) => itemList.ForEach(portrait => portrait.SetFirstSelectCharacter(profile));
}
