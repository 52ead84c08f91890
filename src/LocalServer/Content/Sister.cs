using Quorvin.Model.Master;
using Character = Quorvin.Model.Character;
using Skill = Quorvin.Model.Master.Skill;

namespace Quorvin.LocalServer;

/// Who leads another school: a captain of the stories, or a skipper like the player. Captains ask the player themselves.
[ServerTable("server/sisters.csv")]
public sealed class Sister : MasterRecord
{
    const int Pitching = 13, MindAndTeam = 14;

    // By the hundreds of their trees: batting, running, fielding, pitching, mind and team.
    static readonly int[][] Subjects = [[10, 11, 12, Pitching, MindAndTeam], [10], [11, 12], [Pitching]];

    public int person; // her profile; a skipper has a name instead
    public string name = "";
    public string school = "";
    public int suffix;
    public int localId;
    public string teams = ""; // schools that she leads by and by
    public int usherPolicy; // what can be learned there: 0 everything, 1 batting, 2 running and fielding, 3 pitching
    public int epithetId;
    public string trophies = ""; // nobody sees the room of a school without any
    public string hours = ""; // at which she looks in each day
    public int afterStage; // she asks the player once this is won,
    public int youthRank; // or once the school has come so far

    internal int[] Teams => NumberList.Read(teams);
    internal int[] Trophies => NumberList.Read(trophies);
    internal bool HasOpenRoom => trophies != "";
    internal int[] Hours => NumberList.Read(hours);

    internal string FullName => person == 0 ? name : Master.CharacterProfile.Get(person)?.FullName ?? "";

    /// What a guest can learn there that is new and of use to her. Whom the subject of the school doesn't suit learns something of mind and team.
    internal IEnumerable<Skill> LessonsFor(Character girl)
    {
        int[] suitable = Array.FindAll(Subjects[usherPolicy], subject => subject switch
        {
            Pitching => girl.CharacterMaster!.IsPitcher(),
            < Pitching => girl.CharacterMaster!.IsFielder(),
            _ => true,
        });
        return LessonsIn(suitable.Length > 0 ? suitable : [MindAndTeam]).Where(skill => !girl.HasSkill(skill, needActive: false));
    }

    static IEnumerable<Skill> LessonsIn(int[] subjects) => Master.Skill.Where(skill =>
        skill is { level: 1, rarity: (int)Skill.SkillRarity.Normal1 or (int)Skill.SkillRarity.Normal2 } && subjects.Contains(skill.skillTreeId / 100));
}
