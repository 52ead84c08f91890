namespace Quorvin.Scene;

/// A card as large as the screen, where she may speak, too.
public sealed class CharacterDetailMaximized : Component, ICharacterDetailComponent
{
    [Layout] readonly Button unMaximizedButton = null!;
    [Layout] readonly CharacterVoiceText voiceText = null!;

    public ICharacter? Model { get; private set; }

    protected override void OnCreated() => unMaximizedButton.OnOneClick(voiceText.Hide);

    public void Set(ICharacter character) => Model = character;
}
