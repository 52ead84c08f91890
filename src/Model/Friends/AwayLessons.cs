namespace Quorvin.Model;

/// The skills that a guest can learn at another school.
public static class AwayLessons
{
    const int Pitching = 13, MindAndTeam = 14;

    // Groups of skills by the hundreds of their ids: batting, running, fielding, pitching, mind and team.
    static readonly int[][] Subjects = [[10, 11, 12, Pitching, MindAndTeam], [10], [11, 12], [Pitching]];

    /// <param name="policy">0 everything, 1 batting, 2 running and fielding, 3 pitching</param>
    /// <param name="guest">Lists only new and useful skills for her. If the subject doesn't suit her, lists
    /// those for mind and team. Null lists all skills that the school teaches.</param>
    public static IEnumerable<Master.Skill> For(int policy, Character? guest)
    {
        int[] suitable = Array.FindAll(Subjects.ElementAtOrDefault(policy) ?? [], subject => subject switch
        {
            _ when guest == null => true,
            Pitching => guest.CharacterMaster?.IsPitcher() == true,
            < Pitching => guest.CharacterMaster?.IsFielder() == true,
            _ => true,
        });
        return In(suitable.Length > 0 ? suitable : [MindAndTeam]).Where(skill => guest?.HasSkill(skill, needActive: false) != true);
    }

    static IEnumerable<Master.Skill> In(int[] subjects) => Manager.Master.Skill.Where(skill =>
        skill is { level: 1, rarity: (int)Master.Skill.SkillRarity.Normal1 or (int)Master.Skill.SkillRarity.Normal2 } && subjects.Contains(SubjectOf(skill)));

    /// A few skills, from each subject in turn.
    public static IEnumerable<Master.Skill> Examples(IEnumerable<Master.Skill> lessons) =>
        lessons.GroupBy(SubjectOf).SelectMany(subject => subject.Index()).OrderBy(lesson => lesson.Index).Select(lesson => lesson.Item);

    static int SubjectOf(Master.Skill skill) => skill.skillTreeId / 100;
}
