namespace Trovano;

/// <summary>Makes one part of the hull with its deck. It is open where the next part joins it.</summary>
sealed class HullMaker(HullPlan plan, HullPart part, MeshBuilder builder)
{
    /// <summary>Where this part joins the others, and its direction from there. A section leads to the next section.</summary>
    readonly float start = part == HullPart.Bow ? plan.Section.Y : plan.Section.X;
    readonly float way = part == HullPart.Stern ? -1 : 1;
    readonly float length = part switch { HullPart.Stern => plan.Stern, HullPart.Bow => plan.Bow, _ => plan.Section.Y - plan.Section.X };

    /// <summary>Includes what is fixed to the deck. The deck itself gets no shadows, because one dark corner would darken a whole plank.</summary>
    public static MeshBuilder Make(Place place, HullPart part, bool far)
    {
        var builder = new MeshBuilder { Far = far, Softness = 0.12f, Grain = 0.02f };
        new HullMaker(HullPlan.Of(place.Name), part, builder).Add();
        new PropMaker(place, Paint.Ship, builder, new(1)) { OnLand = static at => at }.Add(SceneryStore.Find(place, $"fixedTo{part}").Shape);
        return builder;
    }

    public void Add()
    {
        AddSides();
        AddDeck();
    }

    /// <summary>Half the width of the deck, at this distance from the start of the part.</summary>
    public float WidthAt(float along)
    {
        if (part == HullPart.Section || along <= plan.FullWidth) return plan.HalfWidth;
        float round = part == HullPart.Bow ? plan.BowRoundness : plan.SternRoundness;
        float share = Math.Clamp((along - plan.FullWidth) / (length - plan.FullWidth), 0, 1);
        return plan.HalfWidth * MathF.Pow(1 - MathF.Pow(share, round), 1 / round);
    }

    /// <summary>
    /// The places along the right rail where the hull has a corner, from the joint to the end. They are closer
    /// together where the hull bends more.
    /// </summary>
    float[] Stations()
    {
        if (part == HullPart.Section) return [0, length / 2, length];
        var stations = new List<float> { 0 };
        const int steps = 9;
        for (int i = 0; i <= steps; i++) stations.Add(plan.FullWidth + (length - plan.FullWidth) * MathF.Sin(i * MathF.PI / 2 / steps));
        return [.. stations];
    }

    /// <summary>The outline at a height. Farther down, the hull is narrower and its ends are shorter.</summary>
    Vector3[] Outline(float height, float girth, float[] stations)
    {
        float drawnIn = part == HullPart.Section ? 1 : 0.45f + 0.55f * girth;
        Vector3 Point(float side, float along) => new(
            side * WidthAt(along) * girth, height, start + way * (along <= plan.FullWidth ? along : plan.FullWidth + (along - plan.FullWidth) * drawnIn));
        return [.. stations.Select(s => Point(1, s)), .. stations.Reverse().Select(s => Point(-1, s))];
    }

    void AddSides()
    {
        float[] stations = Stations();
        var facets = new Facets();
        for (int band = 0; band + 1 < plan.Bands.Length; band++)
        {
            Vector3[] upper = Outline(plan.Bands[band].Height, plan.Bands[band].Girth, stations),
                lower = Outline(plan.Bands[band + 1].Height, plan.Bands[band + 1].Girth, stations);
            for (int i = 0; i + 1 < upper.Length; i++)
            {
                // At the end of a section, the two sides of the hull do not meet.
                if (part == HullPart.Section && i + 1 == stations.Length) continue;
                AddOutward(facets, plan.Bands[band].Slot, upper[i], upper[i + 1], lower[i + 1], lower[i]);
            }
        }
        builder.Add(facets, closed: false);
    }

    void AddOutward(Facets facets, int slot, Vector3 a, Vector3 b, Vector3 c, Vector3 d)
    {
        // The corners must run clockwise as seen from outside. For the stern that is the opposite order.
        if (way > 0) facets.Add(slot, a, b, c, d);
        else facets.Add(slot, a, d, c, b);
    }

    void AddDeck()
    {
        float[] stations = Stations();
        var facets = new Facets();
        int planks = (int)MathF.Ceiling(plan.HalfWidth / plan.Plank);
        for (int plank = -planks; plank < planks; plank++)
            for (int i = 0; i + 1 < stations.Length; i++)
            {
                float near = WidthAt(stations[i]), away = WidthAt(stations[i + 1]);
                Vector3 Point(float x, float width, float along) => new(Math.Clamp(x, -width, width), 0, start + way * along);
                Vector3 a = Point(plank * plan.Plank, near, stations[i]), b = Point((plank + 1) * plan.Plank, near, stations[i]);
                Vector3 c = Point((plank + 1) * plan.Plank, away, stations[i + 1]), d = Point(plank * plan.Plank, away, stations[i + 1]);
                int colour = (int)((plank & 1) == 0 ? ShipColour.Deck : ShipColour.DeckDark);
                if (way > 0) facets.Add(colour, a, d, c, b);
                else facets.Add(colour, a, b, c, d);
            }
        float softness = builder.Softness;
        builder.Softness = 0;
        builder.Add(facets, closed: false);
        builder.Softness = softness;
    }
}
