namespace Trovano;

public sealed partial class OstrixEventManager
{
    /// <summary>One registration.</summary>
    sealed class EventItem(Node target, EventItemCallBack callback)
    {
        /// <summary>The payload of a post that waits. Of two that wait, both deliveries carry the later one.</summary>
        public EventData? Data;

        public bool IsOver => !target.Alive;

        public void Execute(EventData? data)
        {
            if (!IsOver) callback(data);
        }
    }
}
