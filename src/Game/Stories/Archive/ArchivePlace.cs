/*
 * Registers "story" in Places before the first scene, with an action that opens StoryListTopScene.
 */
namespace Quorvin;

static class ArchivePlace
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => Places.Add(new("story", _ => StoryListTopScene.ChangeScene()));
}
