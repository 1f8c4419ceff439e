namespace Trovano;

public sealed partial class OstrixEventManager
{
    /// <summary>One registration.</summary>
    sealed class EventItem(Node target, EventItemCallBack callback)
    {
        /// <summary>The payload of a post that waits. Of two that wait, both deliveries carry the later one.</summary>
        public EventData? Data;

        bool removed;

        /// <summary>Withdrawn, or its owner was destroyed without a word.</summary>
        public bool IsOver => removed || !target.Alive;

        public void Remove() => removed = true;

        public bool Is(Node owner, EventItemCallBack call) => target == owner && callback == call;

        public void Execute(EventData? data)
        {
            if (!IsOver) callback(data);
        }
    }
}
