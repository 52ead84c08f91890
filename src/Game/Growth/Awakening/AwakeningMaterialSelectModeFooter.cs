namespace Quorvin.Scene;

public static class AwakeningMaterialSelectModeFooter
{
    /// The girls who are used up for an awakening, grouped by the condition that they meet.
    public sealed class Selected
    {
        readonly Dictionary<int, ulong> selected = [];
        public bool ContainsRequirement(int characterRequirementId) => selected.ContainsKey(characterRequirementId);
        public ulong GetCharacterId(int characterRequirementId) => selected[characterRequirementId];
        public List<ulong> CharacterIds() => [.. selected.Values];
    }
}
