namespace Trovano;

/// <summary>What shows the player his choice on the deck: a frame round the pen, a ring round the animal.</summary>
static class SelectionMarks
{
    public static GameObject Frame(int width)
    {
        var frame = Scenery.Build("Airship", "sky", width > 20 ? "selectedPenBig" : "selectedPen");
        return Quiet(frame);
    }

    public static GameObject Ring() => Quiet(Scenery.Build("Airship", "sky", "selectedAnimal")).And<SelectionRing>().And<Turning>(static t => t.DegreesPerSecond = new(0, 60, 0));

    static GameObject Quiet(GameObject mark)
    {
        mark.Get<MeshRenderer>()!.CastsShadow = false;
        mark.On = false;
        return mark;
    }
}
