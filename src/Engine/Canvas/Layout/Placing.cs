namespace Engine;

/// <summary>
/// Places an object in its parent's box and returns it, so that a whole screen can be written as one expression. Lengths are canvas units
/// and y points up: something 24 units below the top edge has y -24.
/// </summary>
public static class Placing
{
    const float Beyond = 2000;

    extension(GameObject o)
    {
        /// <summary>The object's box, which is added if there is none.</summary>
        public UIRect Rect => o.GetOrAdd<UIRect>();

        /// <summary>
        /// Fastens a corner, edge or middle of the object to the same one of the parent, moved by x and y. A size that is not given stays as it
        /// is.
        /// </summary>
        public GameObject At(Anchor anchor, float x = 0, float y = 0, float? width = null, float? height = null)
        {
            var rect = o.Rect;
            rect.AnchorMin = rect.AnchorMax = rect.Pivot = anchor.Part;
            rect.SizeDelta = new(width ?? rect.SizeDelta.X, height ?? rect.SizeDelta.Y);
            rect.AnchoredPosition = new(x, y);
            return o;
        }

        /// <summary>
        /// Stretches the object between two points of the parent's box, given in parts of it: (0, 0) is the lower left, (1, 1) the upper right.
        /// </summary>
        public GameObject Within(Vector2 from, Vector2 to)
        {
            o.Fill();
            (o.Rect.AnchorMin, o.Rect.AnchorMax) = (from, to);
            return o;
        }

        /// <summary>Fills the parent's box except for a margin on each side.</summary>
        public GameObject Fill(float left = 0, float top = 0, float right = 0, float bottom = 0)
        {
            var rect = o.Rect;
            (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (Vector2.Zero, Vector2.One, new(0.5f));
            rect.SizeDelta = new(-left - right, -top - bottom);
            rect.AnchoredPosition = new((left - right) / 2, (bottom - top) / 2);
            return o;
        }

        /// <summary>Fills the whole window, which may be wider or higher than the canvas.</summary>
        public GameObject Everywhere() => o.Fill(-Beyond, -Beyond, -Beyond, -Beyond);

        /// <summary>Stretches the object from the left edge to the right one, fastened to the top, the middle or the bottom.</summary>
        public GameObject Wide(Anchor edge, float y, float height, float left = 0, float right = 0)
        {
            var rect = o.Rect;
            float part = edge.Part.Y;
            (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (new(0, part), new(1, part), new(0.5f, part));
            rect.SizeDelta = new(-left - right, height);
            rect.AnchoredPosition = new((left - right) / 2, y);
            return o;
        }

        /// <summary>Stretches the object from the bottom edge to the top one, fastened to the left, the middle or the right.</summary>
        public GameObject Tall(Anchor edge, float x, float width, float top = 0, float bottom = 0)
        {
            var rect = o.Rect;
            float part = edge.Part.X;
            (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (new(part, 0), new(part, 1), new(part, 0.5f));
            rect.SizeDelta = new(width, -top - bottom);
            rect.AnchoredPosition = new(x, (bottom - top) / 2);
            return o;
        }

        /// <summary>Fastens the object to the left or right side of the window instead of the canvas, which is never wider than 3:4.</summary>
        public GameObject Outermost()
        {
            o.Rect.AtWindowSides = true;
            return o;
        }

        /// <summary>For a box that fills the canvas: in a wider window it also takes this part of the space beside the canvas, on each side.</summary>
        public GameObject Widened(float part)
        {
            o.Rect.PartBeside = part;
            return o.Outermost();
        }

        /// <summary>
        /// Moves a part of a screen to one side of a wide window. "from" and "to" say what of it must be visible, counted from the lower edge
        /// up.
        /// </summary>
        public GameObject InWide(Anchor side, float from = 0, float to = 0)
        {
            var place = o.GetOrAdd<WidePlace>();
            (place.Side, place.From, place.To) = (side, from, to);
            return o;
        }

        /// <summary>Sets the size, for the children of a row, column or grid. A side of 0 takes what is left over.</summary>
        public GameObject Sized(float width, float height)
        {
            o.Rect.SizeDelta = new(width, height);
            return o;
        }

        /// <summary>Makes it a row of a list: as wide as the list, and this high. In Arabic all that stands on it changes sides.</summary>
        public GameObject AsRow(float height) => o.Sized(0, height).And<ReadsInOrder>();

        /// <summary>Gives a text on such a row new distances to its edges, counted from where the text begins.</summary>
        public GameObject FillAsRead(float before = 0, float top = 0, float after = 0, float bottom = 0) =>
            o.Get<Text>()?.Align.Part.X == 1 ? o.Fill(after, top, before, bottom) : o.Fill(before, top, after, bottom);

        /// <summary>Adds the children, in drawing order.</summary>
        public GameObject With(params ReadOnlySpan<GameObject?> children)
        {
            foreach (var child in children)
                if (child is not null) o.Add(child);
            return o;
        }

        /// <summary>Adds a component.</summary>
        public GameObject And<T>(Action<T>? setup = null) where T : Component, new()
        {
            o.Add(setup);
            return o;
        }

        /// <summary>Changes a component that the object already has.</summary>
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
