namespace Engine;

/// <summary>
/// Places an object in its parent's box and hands it back, so that screens can be written as one tree.
/// Canvas units, y up: something 24 below the top edge is at y -24.
/// </summary>
public static class Placing
{
    const float Beyond = 2000;

    extension(GameObject o)
    {
        /// <summary>The object's box; it gets one if it has none.</summary>
        public UIRect Rect => o.GetOrAdd<UIRect>();

        /// <summary>Fastened to a corner by its own same corner. A size left out stays as it is.</summary>
        public GameObject At(Anchor anchor, float x = 0, float y = 0, float? width = null, float? height = null)
        {
            var rect = o.Rect;
            rect.AnchorMin = rect.AnchorMax = rect.Pivot = anchor.Part;
            rect.SizeDelta = new(width ?? rect.SizeDelta.X, height ?? rect.SizeDelta.Y);
            rect.AnchoredPosition = new(x, y);
            return o;
        }

        /// <summary>Between two points in parts of the parent's box, from (0, 0) at its lower left to (1, 1): it grows with it.</summary>
        public GameObject Within(Vector2 from, Vector2 to)
        {
            o.Fill();
            (o.Rect.AnchorMin, o.Rect.AnchorMax) = (from, to);
            return o;
        }

        /// <summary>The parent's whole box, less a margin on each side.</summary>
        public GameObject Fill(float left = 0, float top = 0, float right = 0, float bottom = 0)
        {
            var rect = o.Rect;
            (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (Vector2.Zero, Vector2.One, new(0.5f));
            rect.SizeDelta = new(-left - right, -top - bottom);
            rect.AnchoredPosition = new((left - right) / 2, (bottom - top) / 2);
            return o;
        }

        /// <summary>The whole window, which may be wider or higher than the canvas.</summary>
        public GameObject Everywhere() => o.Fill(-Beyond, -Beyond, -Beyond, -Beyond);

        /// <summary>From the left edge to the right one, fastened to the top, the middle or the bottom.</summary>
        public GameObject Wide(Anchor edge, float y, float height, float left = 0, float right = 0)
        {
            var rect = o.Rect;
            float part = edge.Part.Y;
            (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (new(0, part), new(1, part), new(0.5f, part));
            rect.SizeDelta = new(-left - right, height);
            rect.AnchoredPosition = new((left - right) / 2, y);
            return o;
        }

        /// <summary>From the bottom edge to the top one, fastened to the left, the middle or the right.</summary>
        public GameObject Tall(Anchor edge, float x, float width, float top = 0, float bottom = 0)
        {
            var rect = o.Rect;
            float part = edge.Part.X;
            (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (new(part, 0), new(part, 1), new(part, 0.5f));
            rect.SizeDelta = new(width, -top - bottom);
            rect.AnchoredPosition = new(x, (bottom - top) / 2);
            return o;
        }

        /// <summary>Keeps its distance from the window's left or right side, and not from that of the canvas, which is never wider than 3:4.</summary>
        public GameObject Outermost()
        {
            o.Rect.AtWindowSides = true;
            return o;
        }

        /// <summary>On a canvas that is narrower than its window, a box that fills it grows by this part of what is left on each side.</summary>
        public GameObject Widened(float part)
        {
            o.Rect.PartBeside = part;
            return o.Outermost();
        }

        /// <summary>For a part of a box that fills the canvas: where it stands in a wide window, and what of it has to be seen there, from a tall window's lower edge up.</summary>
        public GameObject InWide(Anchor side, float from = 0, float to = 0)
        {
            var place = o.GetOrAdd<WidePlace>();
            (place.Side, place.From, place.To) = (side, from, to);
            return o;
        }

        /// <summary>For the children of a row, column or grid; 0 takes what is left over.</summary>
        public GameObject Sized(float width, float height)
        {
            o.Rect.SizeDelta = new(width, height);
            return o;
        }

        /// <summary>Hangs the children into the object, in drawing order, and hands the object back.</summary>
        public GameObject With(params ReadOnlySpan<GameObject?> children)
        {
            foreach (var child in children)
                if (child is not null) o.Add(child);
            return o;
        }

        /// <summary>Adds behaviour in the middle of a tree.</summary>
        public GameObject And<T>(Action<T>? setup = null) where T : Component, new()
        {
            o.Add(setup);
            return o;
        }

        /// <summary>Changes a component that the object has already.</summary>
        public GameObject Set<T>(Action<T> change) where T : Component
        {
            change(o.Get<T>() ?? throw new InvalidOperationException($"{o} has no {typeof(T).Name}"));
            return o;
        }

        public GameObject Hidden()
        {
            o.On = false;
            return o;
        }
    }
}
