/*
 * Names what can follow the category in type texts such as "CharacterStory::ExtraStory".
 */
namespace Quorvin.Model;

public enum CharacterStoryType { Unknown, ExtraStory }
