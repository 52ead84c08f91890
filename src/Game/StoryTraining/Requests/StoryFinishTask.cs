/*
 * Supplies the path and answer type; StoryEndTask does the rest.
 */
namespace Quorvin.Network;

public class StoryFinishTask(int storyId) : StoryEndTask<StoryFinishResponse>($"/success/stories/{storyId}/finish");
