namespace Quorvin.Model;

/// What is certain about a mixed photo: everything that at least half of its photos have in common.
public sealed record MixerFixedCondition(int? CharacterProfileId, int? Level, int? SkillTreeId)
{
    public Position.Index? Position => SkillTreeId is { } tree ? Manager.Master.MemorialPhotoSkillPositionMapping.GetIndexBySkillTreeId(tree) : null;

    public bool IsFixedSkill => SkillTreeId != null && Level != null;

    public Master.Skill? FixedSkill => IsFixedSkill ? Manager.Master.Skill.GetByTreeId(SkillTreeId!.Value).FirstOrDefault(skill => skill.level == Level) : null;

    /// <param name="photos">One entry for each copy. With only a few, nothing is certain.</param>
    public static MixerFixedCondition CalculateFixedCondition(IReadOnlyList<MemorialPhoto> photos)
    {
        int needed = (SharedConstants.I.memorialPhoto.mixRequireAmount + 1) / 2;
        return new(Shared(photo => photo.characterProfileId), Shared(photo => photo.Level), Shared(photo => photo.SkillTreeId));

        int? Shared(Func<MemorialPhoto, int> value) => photos.GroupBy(value).FirstOrDefault(group => group.Count() >= needed)?.Key;
    }
}
