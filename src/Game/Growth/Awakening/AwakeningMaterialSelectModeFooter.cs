namespace Quorvin.Scene;

public static class AwakeningMaterialSelectModeFooter
{
    /// The girls who are to be given up for an awakening, by what each of them fulfils.
    public sealed class Selected
    {
        readonly Dictionary<int, ulong> selected = [];

        /// Nobody can fulfil two.
        public void Add(int characterRequirementId, ulong characterId)
        {
            if (!ContainsCharacter(characterId)) selected[characterRequirementId] = characterId;
        }

        public bool ContainsCharacter(ulong characterId) => selected.ContainsValue(characterId);
        public bool ContainsRequirement(int characterRequirementId) => selected.ContainsKey(characterRequirementId);
        public ulong GetCharacterId(int characterRequirementId) => selected[characterRequirementId];
        public List<ulong> CharacterIds() => [.. selected.Values];
    }
}
