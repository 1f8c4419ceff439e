namespace Trovano;

public static class ScreenParts
{
    extension(GameObject o)
    {
        /// <summary>Stores this part of a screen in a variable: `Kit.Text("Price", "").At(Top).Is(out screen.price)`.</summary>
        public GameObject Is<T>(out T part) where T : Component?
        {
            part = o.All<Component>(hidden: true).OfType<T>().First();
            return o;
        }

        public GameObject Is(out GameObject part) => part = o;

        /// <summary>Replaces all children. The old ones are removed at once, so that both are never shown together.</summary>
        public void Refill(IEnumerable<GameObject> children)
        {
            // Null where several have the same name: nobody could tell which of them a new one replaces.
            var before = new Dictionary<string, Button?>();
            foreach (var button in o.All<Button>())
                if (!before.TryAdd(button.Object.ToString(), button)) before[button.Object.ToString()] = null;
            foreach (var old in o.Children) old.DestroyNow();
            foreach (var child in children) o.Add(child);
            if (before.Count == 0) return;
            foreach (var button in o.All<Button>())
                if (before.GetValueOrDefault(button.Object.ToString()) is { } old) button.TakeThePlaceOf(old);
        }
    }
}
