namespace Quorvin.Scene.CharacterList;

public static class SortItemExtensions
{
    extension(SortItem item)
    {
        /// Sorting by profile groups the cards of one girl, but not alphabetically.
        public string Label => Localize.I.Get(item == SortItem.Profile ? "SortItemProfile" : $"{item}");
    }
}
