using Quorvin.Model.Master;

namespace Quorvin.Scene;

static class SecondLine
{
    /// What stands small above a girl's name: the same in Latin letters, or her class where the name has those already.
    public static string AboveName(this CharacterProfile profile) => profile.FullName.Contains(profile.englishFirstName)
        ? Localize.I.Format("CharacterProfileGradeAndClass", profile.schoolGrade, profile.schoolClass).ToUpperInvariant()
        : profile.EnglishFullName.ToUpperInvariant();
}
