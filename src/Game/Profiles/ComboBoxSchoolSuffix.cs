namespace Quorvin.GUI;

/// The type of a school, which follows its name.
public sealed class ComboBoxSchoolSuffix : ComboBoxController
{
    // English types begin with a space.
    protected override void OnCreated() => Set([.. (Localize.I.IsJapanese ? SharedConstants.I.schoolSuffixes : SharedConstants.I.englishSchoolSuffixes)
        .Select(suffix => suffix.Trim())]);
}
