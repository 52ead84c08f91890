namespace Quorvin.Scene;

public static class AwakeningMaterialSelectModeFooter
{
    /// The girls who are to be given up for an awakening, by what each of them fulfils.
    public sealed class Selected
    {
        readonly Dictionary<int, ulong> selected = [];
        public bool ContainsRequirement(int characterRequirementId) => selected.ContainsKey(characterRequirementId);
        public ulong GetCharacterId(int characterRequirementId) => selected[characterRequirementId];
        public List<ulong> CharacterIds() => [.. selected.Values];
    }
}
