namespace Quorvin.GUI;

/// The kind of a school, which follows its name.
public sealed class ComboBoxSchoolSuffix : ComboBoxController
{
    // English ones begin with a blank.
    protected override void OnCreated() => Set([.. SharedConstants.I.schoolSuffixes.Select(suffix => suffix.Trim())]);
}
