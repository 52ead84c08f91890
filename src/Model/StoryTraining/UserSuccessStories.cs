/*
 * Pairs the player's training stories with a free skip ticket, which is null when there is none.
 */
using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Model;

public sealed class UserSuccessStories
{
    public UserSuccessStory[] stories = [];
    public SkipFreeTicket? skipFreeTicket;
}
