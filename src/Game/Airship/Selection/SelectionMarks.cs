namespace Trovano;

/// <summary>The marks of what the player has selected on the deck: a frame around the pen and a ring around the animal.</summary>
static class SelectionMarks
{
    public static GameObject Frame(int width)
    {
        var frame = Scenery.Build("Airship", "sky", width > 20 ? "selectedPenBig" : "selectedPen");
        return Quiet(frame);
    }

    public static GameObject Ring() =>
        Quiet(Scenery.Build("Airship", "sky", "selectedAnimal")).And<SelectionRing>().And<AutoMover>(static m => m.Spin(Vector3.UnitY, roundSeconds: 6));

    static GameObject Quiet(GameObject mark)
    {
        mark.Get<MeshRenderer>()!.CastsShadow = false;
        mark.On = false;
        return mark;
    }
}
