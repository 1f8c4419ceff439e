namespace Trovano;

public sealed partial class OstrixEventManager
{
    /// <summary>One registration.</summary>
    sealed class EventItem(Node target, EventItemCallBack callback)
    {
        /// <summary>What was sent with a post that waits for its delivery. If two posts wait, both are delivered with the later value.</summary>
        public EventData? Data;

        bool removed;

        /// <summary>True if the registration was withdrawn or its owner was destroyed.</summary>
        public bool IsOver => removed || !target.Alive;

        public void Remove() => removed = true;

        public bool Is(Node owner, EventItemCallBack call) => target == owner && callback == call;

        public void Execute(EventData? data)
        {
            if (!IsOver) callback(data);
        }
    }
}
