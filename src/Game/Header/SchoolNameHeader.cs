namespace Quorvin.GUI;

/// The school's name, as soon as it has one.
public sealed class SchoolNameHeader : Component
{
    [Layout] readonly TextObject schoolName = null!;

    protected override void OnCreated() => Watch(() => Player.User.User, user =>
    {
        if (user == null) return;
        schoolName.SetActive(user.FullSchoolName != "");
        schoolName.Text = user.FullSchoolName;
    });
}
