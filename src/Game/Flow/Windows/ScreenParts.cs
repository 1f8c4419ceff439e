namespace Trovano;

public static class ScreenParts
{
    extension(GameObject o)
    {
        /// <summary>Tells the screen which of its parts this is: `Kit.Text("Price", "").At(Top).Is(out screen.price)`.</summary>
        public GameObject Is<T>(out T part) where T : Component?
        {
            part = o.All<Component>(hidden: true).OfType<T>().First();
            return o;
        }

        public GameObject Is(out GameObject part) => part = o;

        /// <summary>In place of all that it held; at once, so that old and new never stand side by side.</summary>
        public void Refill(IEnumerable<GameObject> children)
        {
            foreach (var old in o.Children) old.DestroyNow();
            foreach (var child in children) o.Add(child);
        }
    }
}
