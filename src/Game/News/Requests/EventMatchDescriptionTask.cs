using Quorvin.Model;

namespace Quorvin.Network;

/// What a match event is about.
public class EventMatchDescriptionTask(uint id) : ApiTask<EventMatchDescription>(Get, $"/events/announcements/{id}")
{
    public EventMatchDescription? EventMatchDescription => Answer;
}
