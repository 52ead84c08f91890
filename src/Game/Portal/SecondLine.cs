using Quorvin.Model.Master;

namespace Quorvin.Scene;

static class SecondLine
{
    /// The small text above a girl's name: the name in Latin letters, or her class if the name already has those.
    public static string AboveName(this CharacterProfile profile) => profile.FullName.Contains(profile.englishFirstName)
        ? Localize.I.Format("CharacterProfileGradeAndClass", profile.schoolGrade, profile.schoolClass).ToUpperInvariant()
        : profile.EnglishFullName.ToUpperInvariant();
}
