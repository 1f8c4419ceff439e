namespace Trovano;

public sealed partial class OstrixEventManager
{
    /// <summary>One registration.</summary>
    sealed class EventItem(Node target, EventItemCallBack callback)
    {
        /// <summary>The payload of a post that waits. Of two that wait, both deliveries carry the later one.</summary>
        public EventData? Data;

        public bool Removed { get; private set; }

        public void Remove() => Removed = true;

        public bool Is(Node owner, EventItemCallBack call) => target == owner && callback == call;

        /// <summary>Owners may be destroyed without a word; their registration then goes too.</summary>
        public void Execute(EventData? data)
        {
            if (!target.Alive) Remove();
            if (!Removed) callback(data);
        }
    }
}
