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
            var before = new Dictionary<string, Button>();
            foreach (var button in o.All<Button>()) before[button.Object.ToString()] = button;
            foreach (var old in o.Children) old.DestroyNow();
            foreach (var child in children) o.Add(child);
            if (before.Count == 0) return;
            foreach (var button in o.All<Button>())
                if (before.TryGetValue(button.Object.ToString(), out var old)) button.TakeThePlaceOf(old);
        }
    }
}
