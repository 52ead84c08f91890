namespace Quorvin.GUI;

/// The kind of a school, which follows its name.
public sealed class ComboBoxSchoolSuffix : ComboBoxController
{
    // English ones begin with a blank.
    protected override void OnCreated() => Set([.. (Localize.I.IsJapanese ? SharedConstants.I.schoolSuffixes : SharedConstants.I.englishSchoolSuffixes)
        .Select(suffix => suffix.Trim())]);
}
