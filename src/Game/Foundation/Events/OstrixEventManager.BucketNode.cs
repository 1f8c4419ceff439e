namespace Trovano;

public sealed partial class OstrixEventManager
{
    /// <summary>
    /// Everybody registered under one name. While an event of that name is being delivered the list stands still:
    /// newcomers and further posts wait for the end of the delivery.
    /// </summary>
    sealed class BucketNode
    {
        readonly List<EventItem> items = [];
        readonly List<EventItem> laterAdded = [];
        readonly List<EventItem> laterExecuted = [];
        bool locked;

        public void Register(Node target, EventItemCallBack call)
        {
            // Some events never come: what a scene left behind would be kept for ever.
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
                // A callback that throws ends its own delivery, but must not silence the event for good.
                LaterExecute();
            }
        }

        void LaterExecute()
        {
            try
            {
                // The list may grow on the way: a callback can post once more.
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
