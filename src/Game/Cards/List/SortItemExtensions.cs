namespace Quorvin.Scene.CharacterList;

public static class SortItemExtensions
{
    extension(SortItem item)
    {
        /// The cards of one girl stand together, in no order of names.
        public string Label => Localize.I.Get(item == SortItem.Profile ? "SortItemProfile" : $"{item}");
    }
}
