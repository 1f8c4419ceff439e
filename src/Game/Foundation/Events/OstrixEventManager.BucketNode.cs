namespace Trovano;

public sealed partial class OstrixEventManager
{
    /// <summary>
    /// Everybody registered for one event. While the event is being delivered the list does not change: new registrations and further posts wait for
    /// the end of the delivery.
    /// </summary>
    sealed class BucketNode
    {
        readonly List<EventItem> items = [];
        readonly List<EventItem> laterAdded = [];
        readonly List<EventItem> laterExecuted = [];
        bool locked;

        public void Register(Node target, EventItemCallBack call)
        {
            // Removes the registrations of destroyed objects. Some events are never posted, and their lists would keep everything that earlier scenes
            // left behind.
            if (!locked) DropRemoved();
            (locked ? laterAdded : items).Add(new(target, call));
        }

        public void UnRegister(Node target, EventItemCallBack call)
        {
            Withdraw(items, target, call);
            Withdraw(laterAdded, target, call);
            if (!locked) DropRemoved();
        }

        public void ForgetTheGone()
        {
            if (!locked) DropRemoved();
        }

        static void Withdraw(List<EventItem> from, Node target, EventItemCallBack call)
        {
            foreach (var item in from)
                if (item.Is(target, call)) item.Remove();
        }

        public void NotifyAll(EventData? data)
        {
            if (locked)
            {
                foreach (var item in items) item.Data = data;
                laterExecuted.AddRange(items);
                return;
            }
            locked = true;
            try
            {
                foreach (var item in items) item.Execute(data);
            }
            finally
            {
                // If a callback throws, this delivery ends, but the next ones must still work.
                LaterExecute();
            }
        }

        void LaterExecute()
        {
            try
            {
                // Not a foreach, because a callback can post again and so add to the list.
                for (int i = 0; i < laterExecuted.Count; i++) laterExecuted[i].Execute(laterExecuted[i].Data);
            }
            finally
            {
                laterExecuted.Clear();
                items.AddRange(laterAdded);
                laterAdded.Clear();
                DropRemoved();
                locked = false;
            }
        }

        void DropRemoved() => items.RemoveAll(static item => item.IsOver);
    }
}
