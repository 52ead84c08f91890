/*
 * Names what can follow the category in type texts such as "CharacterVoice::ExtraVoice".
 */
namespace Quorvin.Model;

public enum CharacterVoiceType { Unknown, ExtraVoice }
